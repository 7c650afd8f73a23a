import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'

import { FormDropdown } from '@/ui/dropdown/FormDropdown'
import { Form } from '@/ui/form/Form'
import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import type { ModalFrame } from '@/ui/modal/useModal'
import { ReportMailPicture } from '@/ui/pictures/ReportMailPicture'
import { AlertText } from '@/ui/text/AlertText'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { sendPersonalReportValidationSchema, summaryPeriods } from './summaryPeriods'

export type Stage = 'choosing' | 'sending' | 'sent'

type FormProps = {
  stage: Stage
  onSend: (weeks: number) => void
  onCancel: () => void
}

const texts = 'app.mycare.personalReportModal'
const title = { typography: 'h2', role: 'heading', textAlign: 'center' } as const
const text = { typography: 'smallDescription', textAlign: 'center', marginTop: Spacing.m } as const

function PeriodForm({ stage, onSend, onCancel }: FormProps) {
  const form = useForm({
    defaultValues: { summaryPeriod: '' },
    mode: 'all',
    resolver: yupResolver(sendPersonalReportValidationSchema),
  })
  const submit = form.handleSubmit(({ summaryPeriod }) => {
    const period = summaryPeriods.find(({ id }) => id === summaryPeriod)
    if (period) onSend(period.value)
  })
  return (
    <Form form={form}>
      <FormDropdown
        name="summaryPeriod"
        dropdownValues={summaryPeriods}
        placeholder={`${texts}.summaryPeriod`}
        testID="ReportSummaryPeriod"
      />
      <ModalButtons
        button={{
          title: `${texts}.sendReport`,
          isActive: form.formState.isValid && stage === 'choosing',
          isLoading: stage === 'sending',
          onPress: () => submit(),
        }}
        link={{ onPress: onCancel, testID: 'skipBiometrics' }}
      />
    </Form>
  )
}

const Offer = ({ email }: Pick<Props, 'email'>) => (
  <>
    <LocalisedText {...title} translationKey={`${texts}.title`} />
    <LocalisedText
      {...text}
      translationKey={`${texts}.description_html`}
      options={{ email: email ?? '' }}
      marginBottom={Spacing.s}
    />
  </>
)

const Success = () => (
  <>
    <AlertText {...title} translationKey={`${texts}.success.title`} />
    <LocalisedText {...text} translationKey={`${texts}.success.description`} />
  </>
)

type Props = FormProps & { frame: ModalFrame; email?: string | null }

/** Has a summary of the last weeks sent to the user's address, to show to the care team. */
export const PersonalReportModal = ({ frame, email, ...props }: Props) => (
  <CustomModal {...frame} withCloseButton>
    <ModalBody>
      <View style={styles.picture}>
        <ReportMailPicture size={rem(110)} />
      </View>
      {props.stage === 'sent' ? <Success /> : <Offer email={email} />}
    </ModalBody>
    {props.stage !== 'sent' && <PeriodForm {...props} />}
  </CustomModal>
)

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginBottom: Spacing.m },
})
