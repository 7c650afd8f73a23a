import { StyleSheet } from 'react-native'

import { Spacing } from './spacing'

/** For the card of a modal. */
export const modalContainer = StyleSheet.create({ content: { paddingVertical: Spacing.xxl } })
