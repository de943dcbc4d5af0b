import { filterModal, initialState, toggleFilterIndicator, toggleFilterModal } from './filterModal'

test.each([
  ['toggling opens the closed sheet', [toggleFilterModal()], { visible: true }],
  [
    'toggling closes the open sheet',
    [toggleFilterModal(), toggleFilterModal()],
    { visible: false },
  ],
  [
    'opening the open sheet keeps it open',
    [toggleFilterModal(true), toggleFilterModal(true)],
    { visible: true },
  ],
  ['closing the closed sheet keeps it closed', [toggleFilterModal(false)], { visible: false }],
  ['toggling shows the hidden dot', [toggleFilterIndicator()], { showIndicator: true }],
  [
    'hiding the hidden dot keeps it hidden',
    [toggleFilterIndicator(false)],
    { showIndicator: false },
  ],
])('%s', (_name, actions, changed) => {
  expect(actions.reduce(filterModal, initialState())).toEqual({ ...initialState(), ...changed })
})
