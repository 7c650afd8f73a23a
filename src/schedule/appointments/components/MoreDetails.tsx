import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'

import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { EndTimeField } from './EndTimeField'

const texts = 'app.mycare.addAppointment'

/** The fields that few need, folded away until they are asked for. */
export function MoreDetails() {
  const [isMoreDetailsVisible, setIsMoreDetailsVisible] = useState(false)
  const Chevron = isMoreDetailsVisible ? ChevronUp : ChevronDown
  const toggleMoreDetails = () => {
    animateNextLayout('CustomOpacityLayout')
    setIsMoreDetailsVisible(!isMoreDetailsVisible)
  }

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isMoreDetailsVisible}
        onPress={toggleMoreDetails}
        style={styles.toggle}
        testID="AppointmentMoreDetailsButton"
      >
        <LocalisedText
          translationKey={`${texts}.addDetails`}
          typography="smallDescriptionSemiBold"
          color="primary_purple"
        />
        <Chevron color={appColors.primary_purple} size={rem(20)} />
      </TouchableOpacity>
      {isMoreDetailsVisible && (
        <>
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
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.xs,
    minHeight: 44,
    marginTop: Spacing.s,
  },
})
