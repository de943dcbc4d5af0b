import { useState } from 'react'

/** What `ReadMore` needs to open up; several texts that share it open up together. */
export function useReadMore() {
  const [isCut, setCut] = useState(false)
  const [isExpanded, setExpanded] = useState(false)

  return {
    showReadMore: isCut && !isExpanded,
    showFullDescription: isExpanded,
    onContentOverflow: () => setCut(true),
    onClick: () => setExpanded(true),
  }
}
