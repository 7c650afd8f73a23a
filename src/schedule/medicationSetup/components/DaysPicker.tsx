import { StyleSheet, View } from 'react-native'

import { DAYS_IN_A_WEEK } from '@/core/time/days'
import type { TranslationKey } from '@/i18n/types'
import { TextLink } from '@/ui/buttons/TextLink'
import { FieldError } from '@/ui/inputs/FieldError'
import { defaultTopMargin } from '@/ui/inputs/inputSizes'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import type { ChosenDays } from '../../carePlan/types'
import { getWeekDays } from '../../carePlan/weekDays'
import { allDays, dayIndexes, daysBelow, hasDays, withDayToggled } from '../chosenDays'
import { LONGEST_CYCLE } from '../validation/commonRules'
import { DayCircle } from './DayCircle'

type Props = {
  /** The length of the cycle. */
  days: number
  chosenDays: ChosenDays
  onChange: (chosenDays: ChosenDays) => void
  title?: TranslationKey
  weekMode?: boolean
  /** A translation key, or a finished text. */
  error?: string
  testID?: string
}

const isCycleLength = (days: number) => Number.isInteger(days) && days > 0 && days <= LONGEST_CYCLE

/** A circle for each day of a week or of a treatment cycle. */
export function DaysPicker({ days, chosenDays, onChange, title, weekMode, error, testID }: Props) {
  const length = weekMode ? DAYS_IN_A_WEEK : days
  if (!isCycleLength(length)) return null
  const hasChoice = hasDays(daysBelow(length, chosenDays))

  return (
    <View>
      {title && (
        <LocalisedText translationKey={title} typography="smallDescription" style={styles.title} />
      )}
      <View style={styles.circles}>
        {dayIndexes(length).map((index) => {
          const name = weekMode ? getWeekDays()[index].day : String(index + 1)
          return (
            <DayCircle
              key={index}
              name={name}
              label={weekMode ? name[0] : name}
              isChosen={index in chosenDays}
              hasError={!!error}
              onPress={() => onChange(withDayToggled(chosenDays, index))}
              testID={testID && `${testID}${index}`}
            />
          )
        })}
      </View>
      <FieldError error={error} />
      <TextLink
        role="button"
        title={hasChoice ? 'app.mycare.daysPicker.deselectAll' : 'app.mycare.daysPicker.selectAll'}
        typography="smallHyperlink"
        onPress={() => onChange(hasChoice ? {} : allDays(length))}
        style={styles.link}
      />
    </View>
  )
}

// The outer circles line up with the fields, and only their touch areas reach into the margin.
const OVERHANG = 3

const styles = StyleSheet.create({
  title: { marginTop: defaultTopMargin },
  circles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: Spacing.s,
    marginHorizontal: -OVERHANG,
  },
  link: { alignSelf: 'flex-end' },
})
