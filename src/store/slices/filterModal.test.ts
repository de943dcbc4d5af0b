import { filterModal, initialState, toggleFilterIndicator, toggleFilterModal } from './filterModal'

test.each([
  [[toggleFilterModal()], { visible: true }],
  [[toggleFilterModal(), toggleFilterModal()], { visible: false }],
  [[toggleFilterModal(true), toggleFilterModal(true)], { visible: true }],
  [[toggleFilterModal(false)], { visible: false }],
  [[toggleFilterIndicator()], { showIndicator: true }],
  [[toggleFilterIndicator(false)], { showIndicator: false }],
])('after %j, the state has %j', (actions, changed) => {
  expect(actions.reduce(filterModal, initialState())).toEqual({ ...initialState(), ...changed })
})
