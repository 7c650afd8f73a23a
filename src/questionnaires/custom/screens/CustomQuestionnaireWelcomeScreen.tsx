import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { ChecklistPicture } from '@/ui/pictures/ChecklistPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'
import { PageAction } from '../../components/PageAction'
import { QuestionnaireScreen } from '../../components/QuestionnaireScreen'
import { enteredQuestion } from '../actions'
import { CentredMarkdown } from '../components/CentredMarkdown'
import { PagePicture } from '../components/PagePicture'
import { ScrollingPage } from '../components/ScrollingPage'
import { getCustomQuestionnaireEventId, getCustomQuestionnaireSpec } from '../selectors'

const texts = 'app.questionnaire.custom.welcomeText'

export function CustomQuestionnaireWelcomeScreen({
  route,
}: ScreenProps<'QuestionnaireCustomWelcome'>) {
  const eventId = useSelector(getCustomQuestionnaireEventId)
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const { imageUrl, introductionText } = useSelector(getCustomQuestionnaireSpec)

  const start = () => {
    const { title, questionIndex, nextQuestionType } = route.params
    const properties = { 'Questionnaire name': title }
    globalNavigate(Route.QuestionnaireCustomForm, { title, questionIndex })
    trackEvent('stayedOnQuestionnaireIntro', properties)
    dispatch(
      enteredQuestion({
        type: nextQuestionType,
        properties: { ...properties, 'Questionnaire number': 1 },
      }),
    )
  }

  return (
    <QuestionnaireScreen eventId={eventId}>
      <ScrollingPage isCentred>
        <PagePicture imageUrl={imageUrl} testID="CustomImage">
          <ChecklistPicture size={rem(135)} />
        </PagePicture>
        <CentredMarkdown text={introductionText} testID="IntroductionText" />
        <LocalisedText
          translationKey={`${texts}.body`}
          typography="smallDescription"
          textAlign="center"
          testID="IntroductionBody"
        />
        <PageAction title={`${texts}.startButton`} onPress={start} testID="StartButton" />
      </ScrollingPage>
    </QuestionnaireScreen>
  )
}
