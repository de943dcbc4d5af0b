import { typography, updateTypographyStyle } from './typography'
import { typographyStyle } from './typographyStyle'

test('an update replaces whole entries and keeps the others', () => {
  const { body1, h1 } = typography()
  updateTypographyStyle(typographyStyle)
  expect(typography()).toMatchObject({
    h1: { ...h1, fontFamily: 'OdudoSlab-Bold' },
    h6: { fontSize: 20.86, fontWeight: '500', fontFamily: 'OdudoSlab-SemiBold' },
  })

  updateTypographyStyle({ h1: { fontSize: 10 } })
  expect(typography().h1).toEqual({ fontSize: 10 })
  expect(typography().h6.fontFamily).toBe('OdudoSlab-SemiBold')
  expect(typography().body1).toBe(body1)
})
