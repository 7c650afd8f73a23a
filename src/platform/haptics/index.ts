import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics'

/** A short tick under the finger; phones without a motor stay still. */
export const tick = () => {
  impactAsync(ImpactFeedbackStyle.Medium).catch(() => undefined)
}
