import type { ComponentProps } from 'react'
import { EarnPointsCard } from '../activity/EarnPointsCard'

/** The card of a survey, whose own description may be HTML. */
export const SurveyHeader = ({
  description,
  additionalInformation = description,
  ...card
}: ComponentProps<typeof EarnPointsCard>) => (
  <EarnPointsCard {...card} additionalInformation={additionalInformation} />
)
