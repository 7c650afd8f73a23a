import { LayoutAnimation, Platform } from 'react-native'

import { buildSettings } from '@/platform/buildSettings'
import { layoutAnimations } from './layoutAnimations'

const isAnimated = Platform.OS === 'ios' && !buildSettings.IS_E2E_ENV

/** Lets the next change of a layout glide, where the phone does that well. */
export function animateNextLayout(kind: keyof typeof layoutAnimations = 'QuickOpacityLayout') {
  if (isAnimated) LayoutAnimation.configureNext(layoutAnimations[kind])
}
