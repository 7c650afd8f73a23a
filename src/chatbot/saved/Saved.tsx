import { StyleSheet } from 'react-native'

import { HeartPicture } from '@/ui/pictures/HeartPicture'
import { EmptyNotice } from '@/ui/screen/EmptyNotice'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { rem, vrem } from '@/ui/theme/units'
import type { OfferedFlow } from '../types'
import { SavedChatCard } from './SavedChatCard'

type Props = {
  chats: OfferedFlow[]
  onOpen: (flow: OfferedFlow) => void
  onRemove: (flow: OfferedFlow) => void
}

export const Saved = ({ chats, onOpen, onRemove }: Props) => (
  <ScreenContainer containerStyles={styles.list} contentWrapperType="ScrollView">
    {chats.length === 0 && <EmptyNotice Picture={HeartPicture} text="app.chats.saved.empty" />}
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
})
