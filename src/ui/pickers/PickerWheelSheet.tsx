import { useRef } from 'react'
import type { GestureType } from 'react-native-gesture-handler'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { CustomSafeArea } from '../screen/CustomSafeArea'
import { DynamicHeightBottomSheetModal } from '../sheets/DynamicHeightBottomSheetModal'
import type { SheetModalProps } from '../sheets/types'
import { LocalisedText } from '../text/LocalisedText'
import { rem } from '../theme/units'
import { PickerWheel } from './PickerWheel'
import type { PickerWheelProps } from './PickerWheel'
import { reportOpening } from './reportOpening'
import type { OpeningReports } from './reportOpening'
import { SelectButton } from './SelectButton'

export type PickerWheelSheetProps = Omit<PickerWheelProps, 'accessibilityLabel' | 'dragRef'> &
  OpeningReports & { title?: TranslationKey }

type Props = PickerWheelSheetProps & Pick<SheetModalProps, 'ref' | 'stackBehavior'>

export function PickerWheelSheet({
  ref,
  stackBehavior = 'push',
  title,
  onFocus,
  onBlur,
  ...wheelProps
}: Props) {
  const wheelDrag = useRef<GestureType | undefined>(undefined)
  const name = title && I18n.t(title)
  return (
    <DynamicHeightBottomSheetModal
      ref={ref}
      accessibilityLabel={name}
      onChange={reportOpening({ onFocus, onBlur })}
      stackBehavior={stackBehavior}
      waitFor={wheelDrag}
    >
      <CustomSafeArea>
        {title && (
          <LocalisedText
            translationKey={title}
            marginHorizontal={rem(24)}
            marginTop={16}
            textAlign="center"
            typography="h2"
          />
        )}
        <PickerWheel {...wheelProps} accessibilityLabel={name} dragRef={wheelDrag} />
        <SelectButton testID={wheelProps.testID} />
      </CustomSafeArea>
    </DynamicHeightBottomSheetModal>
  )
}
