import { API } from '../../foundation/http/API'
import { SuperBonusService } from './SuperBonusService'

test('without drawings, no Super Bonus is requested', async () => {
  const get = jest.spyOn(API, 'get')
  expect(await SuperBonusService.fetchPromotionData([])).toEqual({})
  expect(get).not.toHaveBeenCalled()
})
