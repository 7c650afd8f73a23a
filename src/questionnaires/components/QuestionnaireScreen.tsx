import type { PropsWithChildren } from 'react'
import type { ViewStyle } from 'react-native'

import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { useOwnDeadline } from '../leaving/useOwnDeadline'
import { useQuestionnaireBackHandler } from '../leaving/useQuitPrompt'

/** For the screen around a page, which brings its own margins. */
export const wholeScreen: ViewStyle = { flex: 1, paddingHorizontal: 0 }

/** A screen of an unfinished questionnaire: it asks before it is left. */
export function QuestionnaireScreen({ eventId, children }: PropsWithChildren<{ eventId: string }>) {
  useQuestionnaireBackHandler()
  useOwnDeadline(eventId)
  return <ScreenContainer containerStyles={wholeScreen}>{children}</ScreenContainer>
}
