import type { TranslationKey } from '@/i18n/types'
import { ChecklistPicture } from '@/ui/pictures/ChecklistPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { vrem } from '@/ui/theme/units'
import { PageAction } from '../../components/PageAction'
import type { StepProps } from '../types'
import { StepPage } from './StepPage'

type Props = Pick<StepProps, 'onNextPress'> & { subtitle: TranslationKey }

export const TakePart = ({ subtitle, onNextPress }: Props) => (
  <StepPage
    footer={<PageAction title="app.questionnaire.general.participate" onPress={onNextPress} />}
    isCentred
  >
    <ChecklistPicture size={vrem(190)} />
    <LocalisedText
      translationKey="app.questionnaire.general.takePart.title"
      typography="h1"
      textAlign="center"
      marginTop={Spacing.xl}
      role="heading"
    />
    <LocalisedText
      translationKey={subtitle}
      typography="description"
      textAlign="center"
      marginTop={Spacing.m}
    />
  </StepPage>
)
