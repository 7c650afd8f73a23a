import { useSelector } from 'react-redux'

import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { ThankYouPicture } from '@/ui/pictures/ThankYouPicture'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'
import { PageAction } from '../../components/PageAction'
import { wholeScreen } from '../../components/QuestionnaireScreen'
import { useLeaveQuestionnaire } from '../../leaving/useLeaveQuestionnaire'
import { PagePicture } from '../components/PagePicture'
import { ScrollingPage } from '../components/ScrollingPage'
import { getCustomQuestionnaireSpec } from '../selectors'

export function ThankYouScreen() {
  const { completionText } = useSelector(getCustomQuestionnaireSpec)
  const leave = useLeaveQuestionnaire()
  useCustomHardwareBackButton({ onBackEvent: leave })

  return (
    <ScreenContainer containerStyles={wholeScreen}>
      <ScrollingPage isCentred>
        <PagePicture>
          <ThankYouPicture size={rem(140)} />
        </PagePicture>
        <LocalisedText
          verbatim={completionText}
          typography="h2"
          textAlign="center"
          testID="QuestionnaireCompletionTitle"
        />
        <PageAction title="app.general.done" onPress={leave} testID="DoneButton" />
      </ScrollingPage>
    </ScreenContainer>
  )
}
