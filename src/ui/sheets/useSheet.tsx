import type { BottomSheetProps } from '@gorhom/bottom-sheet'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { EventProperties } from '@/core/analytics/actions'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { appColors } from '../theme/colors'
import { entireScreenHeight, rem } from '../theme/units'
import { BackgroundComponent } from './BackgroundComponent'
import { CustomBottomSheetBackdrop } from './CustomBottomSheetBackdrop'
import { HandleComponent } from './HandleComponent'

export type SheetReports = {
  /** Called with the snap point at which the sheet came to rest, or -1 when it has closed. */
  onChange?: BottomSheetProps['onChange']
  /** The first word of the events that tell of opening and closing; without it there are none. */
  analyticsName?: string
  analyticsParams?: EventProperties
}

export type EventWord = 'BottomSheet' | 'BottomSheetModal'

const CLOSED = -1

/** The look, the keyboard handling and the reports that all sheets share. */
export function useSheet(
  eventWord: EventWord,
  { onChange, analyticsName, analyticsParams }: SheetReports,
) {
  const { top } = useSafeAreaInsets()
  const trackEvent = useTrackEvent()
  const [restsAt, setRestsAt] = useState<number>()
  const isAtFirstSnapPoint = restsAt === 0

  const report: BottomSheetProps['onChange'] = (index, position, type) => {
    setRestsAt(index)
    if (analyticsName) {
      const eventName = `${analyticsName}${eventWord}${index === CLOSED ? 'Close' : 'Open'}`
      trackEvent(eventName, analyticsParams)
    }
    onChange?.(index, position, type)
  }

  const settings = {
    accessible: false,
    accessibilityLabel: null,
    accessibilityRole: null,
    backdropComponent: CustomBottomSheetBackdrop,
    backgroundComponent: BackgroundComponent,
    // The library lays out an attached sheet again at every step of a drag. A detached one only
    // moves, and its padding fills the space below it.
    detached: true,
    handleComponent: HandleComponent,
    keyboardBehavior: 'interactive',
    keyboardBlurBehavior: isAtFirstSnapPoint ? 'restore' : 'none',
    style: styles.sheet,
    topInset: top,
  } satisfies Omit<BottomSheetProps, 'children'>

  return { settings, report, isAtFirstSnapPoint, hasRisen: restsAt !== undefined && restsAt >= 0 }
}

const styles = StyleSheet.create({
  sheet: {
    backgroundColor: appColors.background_white,
    borderRadius: rem(25),
    overflow: 'hidden',
    // Shows when the sheet is pulled up, or rises with the keyboard.
    paddingBottom: entireScreenHeight / 2,
  },
})
