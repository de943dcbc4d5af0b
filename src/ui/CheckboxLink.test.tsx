import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { CheckboxLink } from './CheckboxLink'

function renderCheckbox(url: string, onClickLink?: () => void) {
  const onSelect = jest.fn()
  const openWindow = jest.spyOn(window, 'open').mockReturnValue(null)
  render(
    <CheckboxLink
      text="I know the "
      link="terms"
      url={url}
      onSelect={onSelect}
      onClickLink={onClickLink}
    />,
  )
  return { onSelect, openWindow }
}

const pressLink = () => userEvent.click(screen.getByRole('link', { name: 'terms' }))

afterEach(() => jest.restoreAllMocks())

test('pressing the box or the sentence toggles the checkbox', async () => {
  const { onSelect, openWindow } = renderCheckbox('https://orvale.test/terms')
  await userEvent.click(screen.getByRole('checkbox', { name: 'I know the terms' }))
  await userEvent.click(screen.getByText(/^I know the/))
  expect(onSelect).toHaveBeenCalledTimes(2)
  expect(openWindow).not.toHaveBeenCalled()
})

test('a press or the Enter key opens the link without toggling the checkbox', async () => {
  const { onSelect, openWindow } = renderCheckbox('https://orvale.test/terms')
  await pressLink()
  await userEvent.keyboard('{Enter}')
  expect(openWindow).toHaveBeenCalledTimes(2)
  expect(onSelect).not.toHaveBeenCalled()
})

test('a link to a script does nothing', async () => {
  const { openWindow } = renderCheckbox('javascript:alert(1)')
  await pressLink()
  expect(openWindow).not.toHaveBeenCalled()
})

test('`onClickLink` is called instead of opening the link', async () => {
  const onClickLink = jest.fn()
  const { openWindow } = renderCheckbox('https://orvale.test/terms', onClickLink)
  await pressLink()
  expect(onClickLink).toHaveBeenCalledTimes(1)
  expect(openWindow).not.toHaveBeenCalled()
})
