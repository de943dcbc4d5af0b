import { ReadMore } from '../../ui/texts/ReadMore'

/** A description in full. */
export const CustomReadMore = ({ description }: { description?: string }) => (
  <ReadMore description={description} showFullDescription />
)
