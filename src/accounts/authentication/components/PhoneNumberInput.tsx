import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import Info from 'lucide-react-native/icons/info'
import { useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { formatToDecimalsOnly } from '@/ui/inputs/formatters'
import { defaultInputHeight, defaultTopMargin } from '@/ui/inputs/inputSizes'
import { PickerListSheet } from '@/ui/pickers/PickerListSheet'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { useNumberingPlans } from '../phoneNumber/useNumberingPlans'

const FIRST_COUNTRY = { id: 'GB', dialCode: '+44' }
const SHEET_HEIGHT = ['80%']

type Props = {
  /** Called with the number as networks write it, or null while there can be no such number. */
  onChange: (phoneNumber: string | null) => void
  onSubmit: () => void
}

/** A phone number of any country: its dial code from a list, and the digits. */
export function PhoneNumberInput({ onChange, onSubmit }: Props) {
  const sheet = useRef<BottomSheetModal>(null)
  const plans = useNumberingPlans()
  const [countryId, setCountryId] = useState(FIRST_COUNTRY.id)
  const [typed, setTyped] = useState('')

  const countries = plans?.countries ?? []
  const { dialCode } = countries.find(({ id }) => id === countryId) ?? FIRST_COUNTRY
  const digits = plans?.withoutDialCode(dialCode, typed) ?? typed
  const phoneNumber = plans?.toInternational(dialCode, digits) ?? null
  const isWrong = !!plans && !!digits && !phoneNumber
  const Icon = isWrong ? CircleAlert : Info

  useEffect(() => {
    onChange(phoneNumber)
  }, [onChange, phoneNumber])

  return (
    <View style={styles.field}>
      <LocalisedText
        translationKey="app.onboarding.OTPEnterMobileNumber.inputLabel"
        typography="smallDescription"
      />
      <View style={[styles.row, isWrong && styles.wrongRow]}>
        <Pressable
          accessibilityLabel={`${I18n.t('app.onboarding.OTPEnterMobileNumber.country')}, ${dialCode}`}
          accessibilityRole="button"
          onPress={() => sheet.current?.present()}
          style={styles.dialCode}
        >
          <LocalisedText verbatim={dialCode} typography="smallDescription" />
          <ChevronDown color={appColors.primary_blue} size={rem(18)} />
        </Pressable>
        <CustomTextInput
          accessibilityLabel={I18n.t('app.onboarding.OTPEnterMobileNumber.inputLabel')}
          autoComplete="tel-national"
          containerStyle={styles.digits}
          inputContainerStyle={styles.digitsFrame}
          inputMode="numeric"
          onChangeText={setTyped}
          onSubmitEditing={onSubmit}
          placeholder="app.onboarding.OTPEnterMobileNumber.phonePlaceholder"
          testID="phoneNumberInput"
          transform={formatToDecimalsOnly}
          value={digits}
        />
      </View>
      <View style={styles.note}>
        <Icon color={appColors[isWrong ? 'accent_redAlert' : 'primary_blue']} size={rem(18)} />
        <LocalisedText
          translationKey={
            isWrong
              ? 'app.onboarding.OTPEnterMobileNumber.phoneError'
              : 'app.onboarding.OTPEnterMobileNumber.inputNote'
          }
          typography="smallDescription"
          color={isWrong ? 'accent_redAlert' : 'primary_blue'}
          role={isWrong ? 'alert' : undefined}
          style={styles.noteText}
        />
      </View>
      <PickerListSheet
        ref={sheet}
        data={countries.map(({ id, name, otherNames, flag, dialCode: code }) => ({
          id,
          value: `${flag} ${name} (${code})`,
          otherNames,
        }))}
        enableSearch
        hasCloseButton
        searchPlaceholder="app.onboarding.OTPEnterMobileNumber.countryPlaceholder"
        onSelectItem={(id) => setCountryId(String(id))}
        selectedItemsIds={[countryId]}
        snapPoints={SHEET_HEIGHT}
        testID="country"
        title="app.onboarding.OTPEnterMobileNumber.country"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  field: { marginTop: defaultTopMargin },
  row: {
    flexDirection: 'row',
    marginTop: 4,
    backgroundColor: appColors.background_white,
    borderColor: appColors.border_gray_2,
    borderRadius: 4,
    borderWidth: 1,
  },
  wrongRow: { borderColor: appColors.accent_redAlert },
  dialCode: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(4),
    width: '30%',
    minHeight: defaultInputHeight,
    borderRightColor: appColors.border_gray_2,
    borderRightWidth: 1,
  },
  digits: { flex: 1, marginTop: 0 },
  digitsFrame: { borderWidth: 0 },
  note: { flexDirection: 'row', gap: rem(8), marginTop: VerticalSpacing.s },
  noteText: { flex: 1 },
})
