import type { SortOption } from '../../store/slices/games'

export const SortOptions: SortOption[] = [
  { id: '1', label: 'lastModifiedDate,desc', value: 'Default' },
  { id: '2', label: 'playBegin,asc', value: 'Oldest to Newest' },
  { id: '3', label: 'playBegin,desc', value: 'Newest to Oldest' },
  { id: '4', label: 'topPrize,asc', value: 'Increasing Prize' },
  { id: '5', label: 'topPrize,desc', value: 'Decreasing Prize' },
  { id: '6', label: 'retailPrice,asc', value: 'Increasing Price' },
  { id: '7', label: 'retailPrice,desc', value: 'Decreasing Price' },
]
