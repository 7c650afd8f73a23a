import Circle from 'lucide-react-native/icons/circle'
import CircleCheck from 'lucide-react-native/icons/circle-check'
import CircleX from 'lucide-react-native/icons/circle-x'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { bringIntoView } from '@/platform/focus'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { textRoom } from '@/ui/theme/typography'
import { rem } from '@/ui/theme/units'
import { meetsAllCriteria, passwordCriteria } from '../validation/passwordCriteria'

/** What a page keeps free above the keyboard, so that the password's checklist shows. */
export const CHECKLIST_ROOM = textRoom(200)

const GROWING_TIME = 300
const ARROW = rem(8)

const neutral = { Icon: Circle, color: 'primary_blueOpaque' } as const
const met = { Icon: CircleCheck, color: 'primary_green' } as const
const unmet = { Icon: CircleX, color: 'accent_redAlert' } as const

type Props = {
  password: string
  /** Nothing was typed yet, so nothing is missing. */
  isUntouched: boolean
}

/** What the password above still lacks; it goes once nothing does, and grows when it comes back. */
export function PasswordPopup({ password, isUntouched }: Props) {
  const isComplete = meetsAllCriteria(password)
  const growth = useSharedValue(1)
  const growing = useAnimatedStyle(() => ({
    opacity: growth.value,
    transform: [{ scaleY: growth.value }],
  }))

  useEffect(() => {
    growth.set(isComplete ? 0 : withTiming(1, { duration: GROWING_TIME }))
  }, [growth, isComplete])

  if (isComplete) return null
  return (
    <Animated.View pointerEvents="none" ref={bringIntoView} style={[styles.place, growing]}>
      <View style={styles.popup}>
        <View style={styles.arrow} />
        <LocalisedText
          translationKey="app.login.signUp.fields.password.criteria.title"
          typography="smallDescriptionSemiBold"
          color={isUntouched ? 'primary_blue' : 'accent_redAlert'}
        />
        {Object.values(passwordCriteria).map(({ title, isMet }) => {
          const { Icon, color } = isUntouched ? neutral : isMet(password) ? met : unmet
          return (
            <View key={title} style={styles.row}>
              <Icon color={appColors[color]} size={rem(16)} />
              <LocalisedText
                translationKey={title}
                typography="extraSmallDescription"
                style={styles.text}
              />
            </View>
          )
        })}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    paddingTop: ARROW,
    // Brought into view, it keeps clear of a footer's soft edge.
    paddingBottom: rem(24),
    transformOrigin: 'top',
  },
  popup: {
    padding: rem(15),
    gap: rem(6),
    backgroundColor: appColors.background_white,
    borderRadius: rem(10),
    ...elevationShadowStyle(8, appColors.primary_blue),
  },
  arrow: {
    position: 'absolute',
    top: -ARROW,
    left: rem(20),
    borderBottomColor: appColors.background_white,
    borderBottomWidth: ARROW,
    borderLeftColor: appColors.background_transparent,
    borderLeftWidth: ARROW,
    borderRightColor: appColors.background_transparent,
    borderRightWidth: ARROW,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  text: { flex: 1 },
})
