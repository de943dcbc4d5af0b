import type { ComponentProps } from 'react'
import { EarnPointsCard } from '../activity/EarnPointsCard'

/** The card of a survey. Shows its description as HTML, unless the activity replaces it. */
export const SurveyHeader = ({
  description,
  additionalInformation = description,
  ...card
}: ComponentProps<typeof EarnPointsCard>) => (
  <EarnPointsCard {...card} additionalInformation={additionalInformation} />
)
