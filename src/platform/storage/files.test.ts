import { withSandbox } from '../../testing/sandbox'
import { files } from './files'

const sandbox = withSandbox()

test('a download is saved under its name, but only if it succeeds', async () => {
  const saved: { name: string; blob: Blob }[] = []
  let blob = new Blob()
  URL.createObjectURL = (file: Blob) => {
    blob = file
    return 'blob:address'
  }
  jest.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (
    this: HTMLAnchorElement,
  ) {
    saved.push({ name: this.download, blob })
  })
  const url = `${sandbox.settings.BASE_URL}/media/api/file/rules.pdf`

  sandbox.intercept({ path: 'rules.pdf', status: 404, times: 1 })
  await expect(files.download(url, '/rules.pdf')).rejects.toThrow('status code 404')
  expect(saved).toEqual([])

  sandbox.intercept({ path: 'rules.pdf', status: 200, body: 'The rules' })
  await files.download(url, `${files.downloadsDir()}/Rules 50% #1.pdf`)
  expect(saved).toMatchObject([{ name: 'Rules 50% #1.pdf', blob: { size: 9 } }])
})
