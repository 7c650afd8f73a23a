import type { PropsWithChildren } from 'react'
import type { ViewStyle } from 'react-native'

import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { SpokenSteps } from '@/ui/screen/SpokenSteps'
import { useOwnDeadline } from '../leaving/useOwnDeadline'
import { useQuitPrompt } from '../leaving/useQuitPrompt'

/** For the screen around a page, which brings its own margins. */
export const wholeScreen: ViewStyle = { flex: 1, paddingHorizontal: 0 }

type Props = PropsWithChildren<{
  eventId: string
  /** What the phone's back key does, where more than the question whether to quit. */
  onBackKey?: () => void
}>

/** A screen of an unfinished questionnaire: it asks before it is left. */
export function QuestionnaireScreen({ eventId, onBackKey, children }: Props) {
  const askToQuit = useQuitPrompt()
  useCustomHardwareBackButton({ onBackEvent: onBackKey ?? askToQuit })
  useOwnDeadline(eventId)
  return (
    <ScreenContainer containerStyles={wholeScreen}>
      <SpokenSteps>{children}</SpokenSteps>
    </ScreenContainer>
  )
}
