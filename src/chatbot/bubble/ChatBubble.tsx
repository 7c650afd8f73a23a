import { StyleSheet, TouchableOpacity, View } from 'react-native'
import type { DerivedValue, SharedValue } from 'react-native-reanimated'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { entireScreenWidth, rem } from '@/ui/theme/units'
import { BotFace, FACE_SIZE } from './BotFace'
import { PillGround } from './PillGround'
import { SupportPill } from './SupportPill'

type Props = {
  /** The teaser of what waits to be read. */
  message?: TranslationKey
  unreadCount: number
  hideContactUs: DerivedValue<number>
  coveredHeight: SharedValue<number>
  onPress: () => void
  onCloseMessage: () => void
}

export const ChatBubble = ({ message, onPress, ...props }: Props) => (
  <>
    {!message && <PillGround hideContactUs={props.hideContactUs} />}
    <View
      onLayout={({ nativeEvent }) =>
        props.coveredHeight.set(nativeEvent.layout.height + BELOW + ABOVE)
      }
      style={styles.corner}
    >
      {message && (
        <View>
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.9}
            onPress={onPress}
            style={styles.teaser}
            testID="bad-symptom-bubble"
          >
            <LocalisedText
              translationKey={message}
              options={{ count: props.unreadCount }}
              typography="smallDescriptionSemiBold"
              color="primary_white"
            />
          </TouchableOpacity>
          <CloseButton
            color="primary_white"
            onPress={props.onCloseMessage}
            style={styles.cross}
            testID="chatBubbleClose"
          />
        </View>
      )}
      <TouchableOpacity
        accessibilityLabel={message && I18n.t('app.chats.chatBubble.open')}
        accessibilityRole="button"
        activeOpacity={0.9}
        onPress={onPress}
        style={styles.row}
        testID="chatBubble"
      >
        {!message && <SupportPill hideContactUs={props.hideContactUs} />}
        <View style={styles.face}>
          <BotFace hasNews={!!message} />
        </View>
      </TouchableOpacity>
    </View>
  </>
)

// The space that the corner keeps to the edge, and to the cards above it.
const BELOW = rem(25)
const ABOVE = rem(40)

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    zIndex: 3,
    right: rem(35),
    bottom: BELOW,
    alignItems: 'flex-end',
    gap: rem(12),
    // The cards beside and between its parts are still to be pressed.
    pointerEvents: 'box-none',
  },
  teaser: {
    width: entireScreenWidth / 2,
    padding: rem(14),
    paddingTop: 36,
    borderRadius: rem(20),
    backgroundColor: appColors.primary_green,
  },
  cross: { position: 'absolute', top: 0, right: 0 },
  row: { minWidth: FACE_SIZE, height: FACE_SIZE, alignItems: 'flex-end' },
  face: { position: 'absolute', right: 0 },
})
