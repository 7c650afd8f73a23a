import { BottomSheetBackdrop } from '@gorhom/bottom-sheet'
import type { ComponentProps } from 'react'

import { I18n } from '@/i18n/I18n'

/** Dims the screen behind a sheet; a press on it closes the sheet. */
export const CustomBottomSheetBackdrop = (props: ComponentProps<typeof BottomSheetBackdrop>) => (
  <BottomSheetBackdrop
    {...props}
    accessibilityHint=""
    accessibilityLabel={I18n.t('app.general.close')}
    appearsOnIndex={0}
    disappearsOnIndex={-0.5}
    enableTouchThrough
  />
)
