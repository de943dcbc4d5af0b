import { useCustomeDimensions } from '../../ui/useCustomeDimensions'

/** Two cards of a section fill the window. */
export function useSectionSizes() {
  const { width } = useCustomeDimensions()
  return { cellWidth: (width - 24) / 2, imageWidth: width / 2 - 28 }
}
