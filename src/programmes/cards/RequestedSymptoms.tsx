import Stethoscope from 'lucide-react-native/icons/stethoscope'
import { View } from 'react-native'

import { CardColumn } from '@/dashboard/home/components/CardColumn'
import { I18n } from '@/i18n/I18n'
import type { LogType } from '@/tracking/log/types'
import { AccordionCard } from '@/ui/cards/AccordionCard'
import { AccordionRow } from '@/ui/cards/AccordionRow'
import { CardChevron } from '@/ui/cards/CardChevron'
import { BlockTitle } from '@/ui/text/BlockTitle'
import { LocalisedText } from '@/ui/text/LocalisedText'

type Props = { symptoms: LogType[]; onPress: (symptom: LogType) => void }

/** The symptoms that the user's programmes want to hear of. */
export const RequestedSymptoms = ({ symptoms, onPress }: Props) => (
  <View>
    <BlockTitle label="app.dashboard.symptomTracking.title" />
    <CardColumn>
      <AccordionCard
        Icon={Stethoscope}
        badge={{ testID: 'SymptomTrackingIcon' }}
        testID="symptomTracking"
        title={I18n.t('app.dashboard.symptomTracking.accordionCard.title', {
          symptomsCount: symptoms.length,
        })}
      >
        {symptoms.map((symptom) => (
          <AccordionRow
            key={symptom.identifier}
            mark={<CardChevron />}
            onPress={() => onPress(symptom)}
          >
            <LocalisedText verbatim={symptom.name} typography="descriptionSemiBold" />
          </AccordionRow>
        ))}
      </AccordionCard>
    </CardColumn>
  </View>
)
