import { FoldedFields } from '@/ui/form/FoldedFields'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { EndTimeField } from './EndTimeField'

const texts = 'app.mycare.addAppointment'

export const MoreDetails = () => (
  <FoldedFields title={`${texts}.addDetails`} testID="AppointmentMoreDetailsButton">
    <EndTimeField />
    <FormTextInput
      name="contact"
      testID="AppointmentInvitees"
      autoCapitalize="words"
      inputName={`${texts}.contact.name`}
      placeholder={`${texts}.contact.placeholder`}
    />
    <FormTextInput
      name="location"
      testID="AppointmentLocation"
      autoCapitalize="words"
      inputName={`${texts}.location.name`}
      placeholder={`${texts}.location.placeholder`}
    />
  </FoldedFields>
)
