import X from 'lucide-react-native/icons/x'
import type { PropsWithChildren, ReactNode } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { SafeAreaView } from 'react-native-safe-area-context'

import { device } from '@/platform/device'
import { KeyboardAvoidingView } from '@/platform/keyboard'
import { appColors } from '../theme/colors'
import { Spacing } from '../theme/spacing'
import { rem } from '../theme/units'
import { CornerButton } from './CornerButton'
import { Overlay } from './Overlay'

export type CustomModalProps = PropsWithChildren<{
  isModalVisible: boolean
  /** Called with false when the user closes the modal. */
  setIsModalVisible?: (isVisible: boolean) => void
  onClosePress?: () => void
  closeOnBackdropPress?: boolean
  /** While a text is written in it, a press beside it only hides the keyboard. */
  isBeingWritten?: boolean
  /** It has to be read first, as a warning has: no press answers it unread, and none beside it. */
  isWarning?: boolean
  withCloseButton?: boolean
  showLeftButton?: boolean
  leftButtonContent?: ReactNode
  onLeftButtonPress?: () => void
  isLarge?: boolean
  shouldAvoidKeyboard?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** Called once the modal has faded out. */
  onModalHide?: () => void
  testID?: string
}>

/**
 * The one frame of every modal: a card that fades in over a dimmed screen, with a `ModalBody` and the
 * buttons below it.
 */
export function CustomModal({
  isModalVisible,
  setIsModalVisible,
  onClosePress,
  closeOnBackdropPress = true,
  isBeingWritten = false,
  isWarning,
  withCloseButton = false,
  showLeftButton = false,
  leftButtonContent,
  onLeftButtonPress,
  isLarge = false,
  shouldAvoidKeyboard = false,
  containerStyle,
  onModalHide,
  testID,
  children,
}: CustomModalProps) {
  const close = () => {
    // While it fades out, it has been answered.
    if (!isModalVisible) return

    setIsModalVisible?.(false)
    onClosePress?.()
  }
  const goBack = () => {
    if (closeOnBackdropPress) close()
  }

  return (
    <Overlay
      isVisible={isModalVisible}
      isWarning={isWarning}
      onBackdropPress={isBeingWritten ? Keyboard.dismiss : goBack}
      onClose={goBack}
      onHidden={onModalHide}
    >
      {(fade) => (
        <SafeAreaView pointerEvents="box-none" style={styles.fill}>
          <KeyboardAvoidingView
            behavior="padding"
            enabled={shouldAvoidKeyboard}
            pointerEvents="box-none"
            style={styles.container}
            testID={testID}
          >
            <Animated.View
              onAccessibilityEscape={goBack}
              pointerEvents={isModalVisible ? 'auto' : 'none'}
              style={[
                styles.card,
                withCloseButton && styles.belowCloseButton,
                isLarge && styles.largeCard,
                fade,
                containerStyle,
              ]}
            >
              {withCloseButton && (
                <CornerButton
                  label="app.general.close"
                  onPress={close}
                  side="right"
                  testID={testID && `${testID}_ModalCloseButton`}
                >
                  <X color={appColors.primary_blue} size={25} />
                </CornerButton>
              )}
              {showLeftButton && (
                <CornerButton
                  label="app.general.back"
                  onPress={onLeftButtonPress}
                  side="left"
                  testID={testID && `${testID}_ModalLeftButton`}
                >
                  {leftButtonContent}
                </CornerButton>
              )}
              {children}
            </Animated.View>
          </KeyboardAvoidingView>
        </SafeAreaView>
      )}
    </Overlay>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    backgroundColor: appColors.background_white,
    borderRadius: rem(20),
    paddingHorizontal: Spacing.xxl,
    paddingTop: Spacing.xxl,
    paddingBottom: Spacing.xxl,
    width: device.isTablet ? rem(400) : '90%',
    maxHeight: '94%',
  },
  // What scrolls never comes under the button.
  belowCloseButton: { paddingTop: rem(44) },
  largeCard: { minHeight: '70%' },
})
