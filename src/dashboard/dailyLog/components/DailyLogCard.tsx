import type { ReactNode } from 'react'
import { Platform, StyleSheet, View } from 'react-native'

import { cardFrame } from '@/ui/cards/cardFrame'
import { DoneMark } from '@/ui/cards/DoneMark'
import { PressableCard } from '@/ui/cards/PressableCard'
import { Spinner } from '@/ui/screen/Spinner'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { textRoom } from '@/ui/theme/typography'
import { rem } from '@/ui/theme/units'

const MARK = rem(20)

type Props = {
  icon: ReactNode
  text: string
  isTinted: boolean
  isLogged?: boolean
  isWaiting: boolean
  onPress: () => void
  testID: string
}

export const DailyLogCard = ({ icon, text, isTinted, isLogged, isWaiting, ...press }: Props) => (
  <PressableCard style={[styles.card, isTinted && cardFrame.done]} {...press}>
    {icon}
    <LocalisedText
      verbatim={text}
      typography="smallDescription"
      textAlign="center"
      numberOfLines={2}
    />
    {isWaiting && (
      <View style={styles.spinner}>
        <Spinner size={MARK} />
      </View>
    )}
    {!isWaiting && isLogged && (
      <View style={styles.mark}>
        <DoneMark size={MARK} />
      </View>
    )}
  </PressableCard>
)

const styles = StyleSheet.create({
  card: {
    width: textRoom(125),
    minHeight: rem(125),
    alignItems: 'center',
    gap: rem(6),
    paddingVertical: rem(14),
    paddingHorizontal: rem(6),
  },
  spinner: { position: 'absolute', top: rem(5), right: rem(Platform.OS === 'ios' ? 10 : 5) },
  mark: { position: 'absolute', top: rem(8), right: rem(8) },
})
