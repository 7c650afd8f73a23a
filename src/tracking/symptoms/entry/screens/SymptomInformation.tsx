import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { StyleSheet } from 'react-native'

import { toWallTime } from '@/core/time/wallTime'
import { KeyboardDismissButton } from '@/ui/buttons/KeyboardDismissButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Form } from '@/ui/form/Form'
import { formatToAlphanumericWithSymbols } from '@/ui/inputs/formatters'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { useSaveShield } from '@/ui/touch/useSaveShield'
import { NotesField } from '../../../log/components/NotesField'
import type { SymptomDraft } from '../../../log/drafts'
import { findLevel } from '../../grades/grades'
import { SymptomGrade } from '../../grades/SymptomGrade'
import { SymptomTimeFields } from '../components/SymptomTimeFields'
import { symptomInformationValidationSchema } from '../symptomTime'
import type { SymptomFormValues } from '../symptomTime'

const texts = 'app.logs.logSymptomInformation'

type Props = {
  symptom: SymptomDraft
  moment: Date
  /** Without it, notes that are there already can still be read. */
  enableNotes: boolean
  onMomentChange: (moment: Date) => void
  onNotesChange: (notes: string) => void
  onSave: () => void
  onDelete: () => void
}

export function SymptomInformation({ symptom, moment, enableNotes, ...props }: Props) {
  useSaveShield()
  const notes = symptom.data?.notes ?? ''
  const level = findLevel(symptom, symptom.data?.grade)
  const form = useForm<SymptomFormValues>({
    defaultValues: { date: toWallTime(moment), time: toWallTime(moment) },
    mode: 'all',
    resolver: (...judged) => yupResolver(symptomInformationValidationSchema(new Date()))(...judged),
  })

  return (
    <>
      <ScreenContainer
        containerStyles={styles.content}
        contentWrapperType="KeyboardAwareScrollView"
      >
        <LocalisedText
          verbatim={symptom.name ?? symptom.logTypeName}
          marginBottom={VerticalSpacing.l}
          role="heading"
          textAlign="center"
          typography="screenTitle"
        />
        {level && <SymptomGrade item={level} selectedGrade={level.id} />}
        <Form form={form}>
          <SymptomTimeFields moment={moment} onChange={props.onMomentChange} />
          {(enableNotes || notes !== '') && (
            <NotesField
              editable={enableNotes}
              inputName={`${texts}.notes.name`}
              onChangeText={props.onNotesChange}
              placeholder={`${texts}.notes.placeholder`}
              transform={formatToAlphanumericWithSymbols}
              value={notes}
            />
          )}
          <LocalisedText
            translationKey={`${texts}.notes.disclaimer`}
            color="primary_plum"
            marginTop={Spacing.m}
            typography="smallDescription"
          />
          <PrimaryButton
            isActive={form.formState.isValid}
            onPress={form.handleSubmit(props.onSave)}
            title={`${texts}.save`}
          />
        </Form>
        <TextLink
          onPress={props.onDelete}
          role="button"
          style={styles.delete}
          title={`${texts}.delete`}
        />
      </ScreenContainer>
      <KeyboardDismissButton screenHasBottomNavigation />
    </>
  )
}

const styles = StyleSheet.create({
  content: { paddingVertical: VerticalSpacing.xl },
  delete: { marginTop: Spacing.s },
})
