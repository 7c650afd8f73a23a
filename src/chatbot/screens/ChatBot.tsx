import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { CloseButton } from '@/ui/buttons/CloseButton'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem, TOUCH_SIZE, vrem } from '@/ui/theme/units'

const PLAIN_STATUS_BAR = 24
// The cross brings some room of its own.
const AROUND_CROSS = (TOUCH_SIZE - 22) / 2

export function ChatBot({ onClose, children }: PropsWithChildren<{ onClose: () => void }>) {
  const hasNotch = useSafeAreaInsets().top > PLAIN_STATUS_BAR
  const paddingVertical = vrem(hasNotch ? 30 : 15) - AROUND_CROSS
  return (
    <ScreenContainer
      containerStyles={styles.screen}
      statusBarBackgroundColor="background_white"
      testID="chatbotScreen"
    >
      <View style={[styles.header, { paddingVertical: Math.max(0, paddingVertical) }]}>
        <CloseButton onPress={onClose} />
        <LocalisedText
          translationKey="app.chats.header"
          typography="h2"
          role="heading"
          style={styles.title}
        />
      </View>
      {children}
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: rem(12),
    borderBottomWidth: 1,
    borderBottomColor: appColors.border_gray_2,
    backgroundColor: appColors.background_white,
  },
  title: { flex: 1, marginRight: TOUCH_SIZE, textAlign: 'center' },
})
