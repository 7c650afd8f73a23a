import CircleCheck from 'lucide-react-native/icons/circle-check-big'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { optionFrame } from '@/ui/buttons/optionFrame'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { FlagUkIreland } from '@/ui/pictures/FlagUkIreland'
import { FlagUsa } from '@/ui/pictures/FlagUsa'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { AccountStep } from '../../components/AccountStep'
import { supportedTerritoriesData } from '../../profile/territories'
import type { Territory } from '../../profile/territories'

const flags = { UK_IRE: FlagUkIreland, US: FlagUsa }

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
      <View role="radiogroup" style={styles.countries}>
        {supportedTerritoriesData.map(({ id, name }) => {
          const Flag = flags[id]
          const isSelected = id === selectedCountry
          return (
            <ChoiceArea
              key={id}
              isChosen={isSelected}
              onPress={() => setSelectedCountry(id)}
              role="radio"
              style={optionFrame}
              testID={`country-${id}`}
            >
              <Flag size={rem(36)} />
              <LocalisedText
                verbatim={name}
                typography="descriptionSemiBold"
                style={styles.country}
              />
              {isSelected ? (
                <CircleCheck color={appColors.primary_purple} size={rem(20)} />
              ) : (
                <View style={styles.noMark} />
              )}
            </ChoiceArea>
          )
        })}
      </View>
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
  countries: { gap: VerticalSpacing.s, marginTop: VerticalSpacing.xxxl },
  country: { flex: 1 },
  noMark: {
    width: rem(20),
    height: rem(20),
    backgroundColor: appColors.background_gray_2,
    borderRadius: rem(10),
  },
})
