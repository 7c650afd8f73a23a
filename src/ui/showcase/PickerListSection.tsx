import Pill from 'lucide-react-native/icons/pill'
import { useState } from 'react'
import { FormProvider, useForm, useWatch } from 'react-hook-form'

import { FormPickerListField } from '../pickers/FormPickerListField'
import type { PickerOption } from '../pickers/options'
import { PickerListField } from '../pickers/PickerListField'
import { LocalisedText } from '../text/LocalisedText'

const genders: PickerOption[] = [
  { id: 'FEMALE', value: 'app.common.genderList.FEMALE' },
  { id: 'MALE', value: 'app.common.genderList.MALE' },
  { key: 'OTHER_GENDER', value: 'app.common.genderList.OTHER_GENDER' },
]
const oddTexts = [
  'Bone (C40.1)',
  'BREAST cancer',
  '<b>Brain</b> & {{spine}}',
  'constructor',
  'A rare tumour of the soft tissue that lies between the muscles of the upper leg and the hip',
]
const cancerTypes: PickerOption[] = Array.from({ length: 1000 }, (_, index) => ({
  id: index + 1,
  value: oddTexts[index] ?? `Cancer type ${index + 1}`,
}))
const stages: PickerOption[] = ['STAGE_1', 'STAGE_2', 'STAGE_3', 'STAGE_4'].map((id) => ({
  id,
  value: `app.common.cancerStagesList.${id}`,
  icon: Pill,
}))
const ignore = () => {}

const FormValues = () => <LocalisedText verbatim={JSON.stringify(useWatch())} marginTop={24} />

export function PickerListSection() {
  const form = useForm({ defaultValues: { gender: '', types: [], stages: ['STAGE_2'] } })
  const [reports, setReports] = useState<string[]>([])
  const report = (text: string) => setReports((former) => [...former, text])

  return (
    <FormProvider {...form}>
      <FormPickerListField
        data={genders}
        fieldName="app.settings.cancerAndPersonalDetails.gender.name"
        name="gender"
        onBlurEffect={() => report('left')}
        onFocus={() => report('opened')}
        placeholder="app.settings.cancerAndPersonalDetails.gender.placeholder"
        testID="gender"
        title="app.settings.cancerAndPersonalDetails.gender.title"
      />
      <FormPickerListField
        animatedSelect
        data={cancerTypes}
        enableSearch
        fieldName="app.settings.cancerAndPersonalDetails.typeOfCancer.name"
        multiselect
        name="types"
        placeholder="app.settings.cancerAndPersonalDetails.typeOfCancer.placeholder"
        testID="types"
        title="app.settings.cancerAndPersonalDetails.typeOfCancer.title"
      />
      <FormPickerListField
        data={stages}
        multiselect
        name="stages"
        placeholder="app.settings.cancerAndPersonalDetails.currentStage.placeholder"
        subtitle="app.settings.cancerAndPersonalDetails.typeOfCancer.title"
        testID="stages"
        title="app.settings.cancerAndPersonalDetails.currentStage.title"
      />
      <FormValues />
      <LocalisedText verbatim={`Sex: ${reports.join(', ')}`} />
      <PickerListField
        data={genders}
        error="app.completeProfile.diagnosisDetails.errors.genderRequired"
        fieldName="app.settings.cancerAndPersonalDetails.gender.name"
        onSelectItem={ignore}
        selectedItemsIds={[]}
      />
      <PickerListField
        data={genders}
        disabled
        fieldName="app.settings.cancerAndPersonalDetails.gender.name"
        onSelectItem={ignore}
        selectedItemsIds={['MALE']}
      />
      <PickerListField
        data={[]}
        fieldName="app.settings.cancerAndPersonalDetails.ethnicity.name"
        onSelectItem={ignore}
        placeholder="app.settings.cancerAndPersonalDetails.ethnicity.placeholder"
        selectedItemsIds={[]}
      />
    </FormProvider>
  )
}
