import Heart from 'lucide-react-native/icons/heart'
import { StyleSheet, View } from 'react-native'

import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem, vrem } from '@/ui/theme/units'
import type { OfferedFlow } from '../types'
import { SavedChatCard } from './SavedChatCard'

type Props = {
  chats: OfferedFlow[]
  onOpen: (flow: OfferedFlow) => void
  onRemove: (flow: OfferedFlow) => void
}

const NothingSaved = () => (
  <View style={styles.nothing}>
    <Heart color={appColors.primary_purple} size={rem(60)} strokeWidth={1.5} />
    <LocalisedText
      translationKey="app.chats.saved.empty"
      typography="description"
      textAlign="center"
    />
  </View>
)

export const Saved = ({ chats, onOpen, onRemove }: Props) => (
  <ScreenContainer containerStyles={styles.list} contentWrapperType="ScrollView">
    {chats.length === 0 && <NothingSaved />}
    {chats.map((flow) => (
      <SavedChatCard
        key={flow}
        flow={flow}
        onOpen={() => onOpen(flow)}
        onRemove={() => onRemove(flow)}
      />
    ))}
  </ScreenContainer>
)

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: vrem(10), paddingHorizontal: rem(10), paddingVertical: rem(10) },
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: vrem(20) },
})
