import type { ScrollViewProps } from 'react-native'

import { KeyboardAwareScrollView } from '@/platform/keyboard'

export type FieldsScrollProps = ScrollViewProps & {
  /** How far above the keyboard the focused field is kept. */
  bottomOffset?: number
}

/** A scroll view for `ScrollWithHint` that keeps the focused field in sight. */
export const FieldsScroll = (props: FieldsScrollProps) => (
  <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" {...props} />
)
