import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics'

/** A short push that the hand feels, where the device has one to give. */
export function playImpact() {
  // Nothing depends on the push.
  impactAsync(ImpactFeedbackStyle.Medium).catch(() => {})
}
