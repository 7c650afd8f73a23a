import { BottomSheetBackdrop, useBottomSheet } from '@gorhom/bottom-sheet'
import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import { Pressable, StyleSheet } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { shieldFinger } from '../touch/hastyPresses'

type Props = BottomSheetBackdropProps & {
  /** A press closes the sheet only while it rests at its first snap point. */
  isGuarded?: boolean
}

/** Dims the screen behind a sheet; a press on it closes the sheet. */
export function CustomBottomSheetBackdrop({ isGuarded = false, ...props }: Props) {
  const { close } = useBottomSheet()
  const press = () => {
    if (isGuarded && props.animatedIndex.get() !== 0) return
    shieldFinger()
    close()
  }
  return (
    <BottomSheetBackdrop
      {...props}
      accessible={false}
      accessibilityLabel={null}
      accessibilityRole={null}
      appearsOnIndex={0}
      disappearsOnIndex={-0.5}
      enableTouchThrough
      // Its own gesture would also take presses that are to do nothing.
      pressBehavior="none"
    >
      <Pressable
        accessibilityLabel={I18n.t('app.general.close')}
        accessibilityRole="button"
        onPress={press}
        style={styles.fill}
        tabIndex={-1}
      />
    </BottomSheetBackdrop>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
