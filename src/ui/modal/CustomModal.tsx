import X from 'lucide-react-native/icons/x'
import type { PropsWithChildren, ReactNode } from 'react'
import { Modal, Platform, Pressable, StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { KeyboardAvoidingView } from 'react-native-keyboard-controller'
import Animated from 'react-native-reanimated'
import { SafeAreaView } from 'react-native-safe-area-context'

import { device } from '../../platform/device'
import { appColors } from '../theme/colors'
import { entireScreenHeight, rem, vrem } from '../theme/units'
import { ToastNotification } from '../toast/ToastNotification'
import { useFade } from './useFade'

export type CustomModalProps = PropsWithChildren<{
  isModalVisible: boolean
  /** Called with false when the user closes the modal. */
  setIsModalVisible?: (isVisible: boolean) => void
  onClosePress?: () => void
  closeOnBackdropPress?: boolean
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

const keyboardOffset = Platform.OS === 'android' ? -entireScreenHeight / 2 : 0

/** The one frame of every modal: a card that fades in over a dimmed screen. */
export function CustomModal({
  isModalVisible,
  setIsModalVisible,
  onClosePress,
  closeOnBackdropPress = true,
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
  const { isDrawn, cardStyle, backdropStyle } = useFade(isModalVisible, onModalHide)
  if (!isDrawn) return null

  const close = () => {
    setIsModalVisible?.(false)
    onClosePress?.()
  }
  const pressBackdrop = () => {
    if (closeOnBackdropPress) close()
  }

  return (
    <Modal transparent visible onRequestClose={pressBackdrop}>
      <Animated.View style={[styles.backdrop, backdropStyle]}>
        <Pressable accessible={false} onPress={pressBackdrop} style={styles.fill} />
      </Animated.View>
      <SafeAreaView pointerEvents="box-none" style={styles.fill}>
        <KeyboardAvoidingView
          behavior="padding"
          enabled={shouldAvoidKeyboard}
          keyboardVerticalOffset={keyboardOffset}
          pointerEvents="box-none"
          style={styles.container}
          testID={testID}
        >
          <Animated.View
            accessibilityViewIsModal
            role="dialog"
            style={[styles.card, isLarge && styles.largeCard, cardStyle, containerStyle]}
          >
            {withCloseButton && (
              <Pressable
                accessibilityLabel="Close"
                accessibilityRole="button"
                onPress={close}
                style={[styles.cornerButton, styles.closeButton]}
                testID={`${testID}_ModalCloseButton`}
              >
                <X color={appColors.primary_blue} size={25} />
              </Pressable>
            )}
            {showLeftButton && (
              <Pressable
                accessibilityRole="button"
                onPress={onLeftButtonPress}
                style={[styles.cornerButton, styles.leftButton]}
                testID={`${testID}_ModalLeftButton`}
              >
                {leftButtonContent}
              </Pressable>
            )}
            {children}
          </Animated.View>
        </KeyboardAvoidingView>
      </SafeAreaView>
      <ToastNotification />
    </Modal>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: appColors.background_black },
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    backgroundColor: appColors.background_white,
    borderRadius: rem(20),
    paddingHorizontal: rem(30),
    width: device.isTablet ? rem(400) : '90%',
  },
  largeCard: { minHeight: '70%' },
  cornerButton: {
    position: 'absolute',
    zIndex: 1,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeButton: { top: rem(15) - 10, right: rem(15) - 10 },
  leftButton: { top: vrem(17) - 10, left: rem(15) - 10 },
})
