import { useState } from 'react'
import { StyleSheet } from 'react-native'

import type { Territory } from '@/i18n/territories'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { AccountStep } from '../../components/AccountStep'
import { CountryChoices } from '../../profile/components/CountryChoices'

/** Asks a new user for the market that the account will belong to. */
export function SelectCountry({ onNext }: { onNext: (country: Territory) => void }) {
  const [selectedCountry, setSelectedCountry] = useState<Territory>()

  return (
    <AccountStep containerStyles={styles.content}>
      <LocalisedText
        translationKey="app.completeProfile.selectCountry.description"
        typography="description"
        textAlign="center"
      />
      <CountryChoices onSelect={setSelectedCountry} selected={selectedCountry} />
      <PrimaryButton
        isActive={!!selectedCountry}
        onPress={() => selectedCountry && onNext(selectedCountry)}
        testID="selectCountryNextButton"
        title="app.general.next"
      />
    </AccountStep>
  )
}

const styles = StyleSheet.create({
  content: { paddingVertical: VerticalSpacing.xxxl },
})
