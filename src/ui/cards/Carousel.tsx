import type { PropsWithChildren } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { device } from '@/platform/device'
import { carouselItemSpacer, sideDashboardPadding } from '../theme/spacing'
import { entireScreenWidth, rem } from '../theme/units'

/** On a phone one card fills the width between the margins. */
export const carouselItemWidth = device.isTablet
  ? rem(350)
  : entireScreenWidth - 2 * sideDashboardPadding

type Props = PropsWithChildren<{ itemWidth?: number; sidePadding?: number; testID?: string }>

/** A row of cards, each `itemWidth` wide, in which a swipe ends at the start of a card. */
export const Carousel = ({
  itemWidth = carouselItemWidth,
  sidePadding = sideDashboardPadding,
  testID,
  children,
}: Props) => (
  <ScrollView
    contentContainerStyle={[styles.cards, { paddingHorizontal: sidePadding }]}
    decelerationRate="fast"
    horizontal
    showsHorizontalScrollIndicator={false}
    snapToAlignment="start"
    snapToInterval={itemWidth + carouselItemSpacer}
    testID={testID}
  >
    {children}
  </ScrollView>
)

const styles = StyleSheet.create({
  cards: { gap: carouselItemSpacer },
})
