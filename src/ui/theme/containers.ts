import { StyleSheet } from 'react-native'

import { device } from '../../platform/device'
import { Spacing } from './spacing'
import { entireScreenWidth, rem } from './units'

export const screenContainer = StyleSheet.create({
  content: { paddingHorizontal: device.isTablet ? 0.17 * entireScreenWidth : Spacing.screenX },
})

export const modalContainer = StyleSheet.create({
  /** For the card of a modal. */
  content: { paddingVertical: Spacing.xxl, minWidth: device.isTablet ? rem(400) : '90%' },
  /** Keeps short lines together on a phone. */
  textWrapperSmall: { maxWidth: device.isTablet ? '100%' : rem(250), alignSelf: 'center' },
})
