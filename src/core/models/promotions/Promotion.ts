import { coreDates } from '../../../foundation/dates/coreDates'
import type { ProgressivePrize } from './ProgressivePrize'
import type { PromotionType } from './PromotionType'

const fields = [
  'id',
  'name',
  'posImage',
  'fullImage',
  'description',
  'promotionType',
  'additionalInformation',
  'mobileAdditionalInformation',
  'rulesDocument',
  'start',
  'end',
  'order',
  'entryStart',
  'entryEnd',
  'endingSoon',
] as const

export type PromotionBody = Pick<Promotion, (typeof fields)[number]>

/** A campaign whose drawings players enter. Its status follows the clock of the device. */
export class Promotion {
  id!: number
  name!: string
  posImage?: string
  fullImage?: string
  description?: string
  promotionType!: PromotionType
  additionalInformation?: string
  mobileAdditionalInformation?: string
  rulesDocument?: string
  start?: string
  end?: string
  order?: number
  entryStart?: string
  entryEnd?: string
  /** From then on the promotion counts as ending soon. */
  endingSoon?: string

  /**
   * The drawing in progress of a progressive promotion, and its prize; fetched apart. The prize is null
   * where none was found.
   */
  progressivePrize?: ProgressivePrize | null
  progressiveDrawId?: number
  progressiveDrawDate?: string
  progressiveEntryEndDate?: string
  progressiveDrawNumber?: number

  constructor(body: PromotionBody) {
    for (const field of fields) Object.assign(this, { [field]: body[field] })
  }

  static JsonToEntity(body: PromotionBody) {
    return new Promotion(body)
  }

  static JsonToEntities(bodies: PromotionBody[]) {
    return bodies.map((body) => new Promotion(body))
  }

  isActive() {
    return !!this.entryStart && !isAhead(this.entryStart) && !this.isEnded()
  }

  isComingSoon() {
    return isAhead(this.entryStart)
  }

  isEndingSoon() {
    return isOver(this.endingSoon) && isAhead(this.entryEnd)
  }

  isEnded() {
    return isOver(this.entryEnd)
  }

  getPromotionStatus() {
    if (this.isEnded()) return 'ENDED'
    if (this.isEndingSoon()) return 'ENDING_SOON'
    if (this.isComingSoon()) return 'COMING_SOON'
    return ''
  }

  isJackpotReached() {
    const { ceiling, value } = this.progressivePrize ?? {}
    return !!ceiling && !!value && value >= ceiling
  }
}

const timeOf = (date: string) => coreDates.lotteryDateTimeFor(date).valueOf()
const isAhead = (date?: string) => !!date && timeOf(date) > Date.now()
const isOver = (date?: string) => !!date && timeOf(date) < Date.now()
