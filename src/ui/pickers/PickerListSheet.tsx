import { I18n } from '@/i18n/I18n'
import { RegularBottomSheetModal } from '../sheets/RegularBottomSheetModal'
import type { SheetModalProps } from '../sheets/types'
import { entireScreenHeight } from '../theme/units'
import { PickerListSheetContent } from './PickerListSheetContent'
import type { PickerListSheetContentProps } from './PickerListSheetContent'
import { reportOpening } from './reportOpening'
import type { OpeningReports } from './reportOpening'

type Props = PickerListSheetContentProps &
  OpeningReports &
  Pick<SheetModalProps, 'ref' | 'stackBehavior' | 'snapPoints'>

const FULL_HEIGHT = ['100%']
// Above a long list there is still room for the press that closes it.
const HIGHEST_LIST = 0.85 * entireScreenHeight

/** A list to choose from, as high as its rows need; with a search it rests at `snapPoints`. */
export const PickerListSheet = ({
  ref,
  stackBehavior = 'push',
  snapPoints = FULL_HEIGHT,
  onFocus,
  onBlur,
  ...props
}: Props) => (
  <RegularBottomSheetModal
    ref={ref}
    accessibilityLabel={props.title && I18n.t(props.title)}
    enableDynamicSizing={!props.enableSearch}
    maxDynamicContentSize={HIGHEST_LIST}
    onChange={reportOpening({ onFocus, onBlur })}
    snapPoints={props.enableSearch ? snapPoints : undefined}
    stackBehavior={stackBehavior}
  >
    <PickerListSheetContent {...props} />
  </RegularBottomSheetModal>
)
