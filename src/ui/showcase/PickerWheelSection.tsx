import { useState } from 'react'
import { FormProvider, useForm, useWatch } from 'react-hook-form'

import { FormPickerWheel } from '../pickers/FormPickerWheel'
import { LocalisedText } from '../text/LocalisedText'

const units = [
  ...['application', 'capsule', 'dL', 'dose', 'drop', 'gram', 'mg', 'micrograms', 'ml', 'patch'],
  ...['puff', 'vial'],
].map((id) => ({ id, value: `app.mycare.medications.amountUnits.${id}` }))
const longTexts = [
  { id: 1, value: 'A text of the backend with <b>tags</b>, too long for one line of any wheel' },
  { id: 2, value: 'constructor' },
]

const FormValues = () => <LocalisedText verbatim={JSON.stringify(useWatch())} marginTop={24} />

export function PickerWheelSection() {
  const form = useForm({ defaultValues: { unit: 'mg', firstUnit: '', odd: 7 } })
  const [changes, setChanges] = useState<unknown[]>([])
  const noteChange = (id: unknown) => setChanges((former) => [...former, id])
  const [isOpen, setIsOpen] = useState(false)

  return (
    <FormProvider {...form}>
      <FormPickerWheel
        data={units}
        fieldName="app.mycare.addMedication.steps.dosage.unit.name"
        name="unit"
        onBlurEffect={() => setIsOpen(false)}
        onChangeEffect={noteChange}
        onFocus={() => setIsOpen(true)}
        placeholder="app.mycare.addMedication.steps.dosage.unit.placeholder"
        testID="unit"
        title="app.mycare.addMedication.steps.dosage.unit.title"
      />
      <LocalisedText verbatim={`Changes: ${changes.join(', ')}`} marginTop={8} />
      <LocalisedText verbatim={isOpen ? 'Unit is open' : 'Unit is closed'} />
      <FormPickerWheel
        data={units}
        name="firstUnit"
        placeholder="app.mycare.addMedication.steps.dosage.unit.placeholder"
        testID="firstUnit"
        title="app.mycare.addMedication.steps.dosage.unit.title"
      />
      <FormPickerWheel
        data={longTexts}
        name="odd"
        placeholder="app.mycare.addMedication.steps.dosage.howToTake.placeholder"
        testID="odd"
        title="app.mycare.addMedication.steps.dosage.howToTake.name"
      />
      <FormPickerWheel
        data={[]}
        name="none"
        placeholder="app.mycare.addMedication.steps.dosage.unit.placeholder"
        testID="none"
      />
      <FormValues />
    </FormProvider>
  )
}
