import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { SafeAreaView } from 'react-native-safe-area-context'

import { PrimaryButton } from '../buttons/PrimaryButton'
import { Overlay } from '../modal/Overlay'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

type Props = PropsWithChildren<{
  name?: string
  isOpen: boolean
  onClose: () => void
  onDone: () => void
  testID?: string
}>

/** A panel at the bottom of the screen for a picker that has no place of its own. */
export const DatePickerSheet = ({ name, isOpen, onClose, onDone, testID, children }: Props) => (
  <Overlay isVisible={isOpen} name={name} onClose={onClose}>
    {(fade) => (
      <View pointerEvents="box-none" style={styles.screen}>
        <Animated.View pointerEvents="box-none" style={fade}>
          <PrimaryButton
            externalStyles={styles.done}
            onPress={onDone}
            testID={testID && `${testID}PickerDoneButton`}
            title="app.general.done"
          />
          <SafeAreaView edges={['bottom']} style={styles.panel}>
            {children}
          </SafeAreaView>
        </Animated.View>
      </View>
    )}
  </Overlay>
)

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  done: {
    alignSelf: 'flex-end',
    minWidth: '30%',
    marginTop: 0,
    marginRight: rem(15),
    marginBottom: rem(15),
  },
  panel: {
    alignItems: 'center',
    paddingVertical: rem(12),
    backgroundColor: appColors.background_white,
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
  },
})
