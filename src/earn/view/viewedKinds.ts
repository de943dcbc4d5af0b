import type { Activity } from '../../core/models/loyalty/Activity'

/** What a route says of the kind that it serves. */
export type ViewedKind = { isVideo?: boolean; isAudio?: boolean; isDocument?: boolean }

/** The first kind that applies counts. */
const kinds = [
  { flag: 'isVideo', route: 'EarnVideoScreen', caption: 'Watch' },
  { flag: 'isAudio', route: 'EarnAudioScreen', caption: 'Listen' },
  { flag: 'isDocument', route: 'ReadDocumentScreen', caption: 'Read' },
] as const

const webPage = { route: 'ViewUrlScreen', caption: 'View' }

/** Where such activities open, and what their button says. */
export const describeKind = (kind: ViewedKind) => kinds.find(({ flag }) => kind[flag]) ?? webPage

export const isOfKind = (activity: Activity, kind: ViewedKind) =>
  kinds.every(({ flag }) => activity[flag] === Boolean(kind[flag]))
