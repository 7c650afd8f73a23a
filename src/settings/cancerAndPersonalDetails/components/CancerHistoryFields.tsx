import { useFormContext, useWatch } from 'react-hook-form'
import { View } from 'react-native'

import type { CancerTypeRecord } from '@/accounts/profile/cancerTypes/types'
import { CancerTypesField } from '@/accounts/profile/components/CancerTypesField'
import { cancerStageList } from '@/accounts/profile/options'
import { FormDatePicker } from '@/ui/datePicker/FormDatePicker'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import { findTitle } from '@/ui/pickers/options'
import type { Identity } from '@/ui/pickers/options'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { asFields, diagnosisKey } from '../details'
import type { Details } from '../details'

const texts = 'app.settings.cancerAndPersonalDetails'

type DiagnosisProps = { id: string; title: string; today: Date }

const DiagnosisFields = ({ id, title, today }: DiagnosisProps) => (
  <View aria-label={title} role="group">
    <LocalisedText
      verbatim={title}
      typography="smallDescriptionSemiBold"
      marginTop={VerticalSpacing.xl}
      role="heading"
      testID={`cancerSection_${id}`}
    />
    <FormDatePicker
      name={`diagnoses.${diagnosisKey(id)}.diagnosisDate`}
      testID={`diagnosisDate_${id}`}
      containerStyle={{ marginTop: VerticalSpacing.s }}
      fieldName={`${texts}.dateOfDiagnosis.name`}
      placeholder={`${texts}.dateOfDiagnosis.placeholder`}
      maximumDate={today}
    />
    <FormPickerListField
      name={`diagnoses.${diagnosisKey(id)}.cancerStage`}
      testID={`cancerStage_${id}`}
      data={cancerStageList}
      fieldName={`${texts}.currentStage.name`}
      placeholder={`${texts}.currentStage.placeholder`}
      title={`${texts}.currentStage.title`}
    />
  </View>
)

type Props = { catalogue: CancerTypeRecord[]; today: Date }

/** The user's cancer types, and the date and the stage of each. */
export function CancerHistoryFields({ catalogue, today }: Props) {
  const { control, setValue } = useFormContext<Details>()
  const chosen = useWatch({ control, name: 'cancerTypes' })

  const startNewOnesEmpty = (next: readonly Identity[]) => {
    const added = next.map(String).filter((id) => !chosen.includes(id))
    for (const id of added) setValue(`diagnoses.${diagnosisKey(id)}`, asFields())
  }
  return (
    <>
      <CancerTypesField catalogue={catalogue} onChangeEffect={startNewOnesEmpty} texts={texts} />
      {chosen.map((id) => (
        <DiagnosisFields key={id} id={id} title={findTitle(catalogue, id) ?? id} today={today} />
      ))}
    </>
  )
}
