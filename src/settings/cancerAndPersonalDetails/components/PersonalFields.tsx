import { LIKELY_AGE } from '@/accounts/profile/isOlderThan'
import { ethnicityList, genderList } from '@/accounts/profile/options'
import { shifted } from '@/core/time/dates'
import { FormDatePicker } from '@/ui/datePicker/FormDatePicker'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'

const texts = 'app.settings.cancerAndPersonalDetails'

export const PersonalFields = ({ today }: { today: Date }) => (
  <>
    <LocalisedText
      translationKey={`${texts}.personalDetails`}
      typography="smallDescriptionSemiBold"
      marginTop={VerticalSpacing.xxxl}
      role="heading"
    />
    <FormDatePicker
      name="dateOfBirth"
      testID="DOB"
      containerStyle={{ marginTop: VerticalSpacing.s }}
      fieldName={`${texts}.dateOfBirth.name`}
      placeholder={`${texts}.dateOfBirth.placeholder`}
      initialValue={shifted(today, -LIKELY_AGE, 'year')}
      maximumDate={today}
      validateOnTouchImmediately
    />
    <FormPickerListField
      name="gender"
      testID="gender"
      data={genderList}
      fieldName={`${texts}.gender.name`}
      placeholder={`${texts}.gender.placeholder`}
      title={`${texts}.gender.title`}
    />
    <FormPickerListField
      name="ethnicity"
      testID="ethnicity"
      data={ethnicityList}
      fieldName={`${texts}.ethnicity.name`}
      placeholder={`${texts}.ethnicity.placeholder`}
      title={`${texts}.ethnicity.title`}
    />
  </>
)
