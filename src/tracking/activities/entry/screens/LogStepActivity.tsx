import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { isDateCurrent } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { formatFullDate } from '@/core/time/formats'
import { I18n } from '@/i18n/I18n'
import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { typographyFontSizes } from '@/ui/theme/typography'
import { rem } from '@/ui/theme/units'
import { DayFailure } from '../../../log/components/DayFailure'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { UNKNOWN } from '../../../log/steps'

const texts = 'app.logs.logStepsActivity'

type Props = {
  /** What each connected source has counted. */
  counted: { provider: string; steps?: number }[]
  /** What is known of the manual steps, which can be replaced once there is a text. */
  recorded?: number
  total?: number
  text?: string
  canSave: boolean
  day: CalendarDate
  onChangeText: (text: string) => void
  onLeaveField: () => void
  onSave: () => void
}

type RowProps = PropsWithChildren<{ label: string; steps?: number; isTotal?: boolean }>

function Row({ label, steps, isTotal = false, children }: RowProps) {
  const typography = isTotal ? 'descriptionSemiBold' : 'description'
  return (
    <View style={[styles.row, isTotal && styles.total]}>
      <LocalisedText verbatim={label} style={styles.label} typography={typography} />
      {children || (
        <LocalisedText verbatim={steps ?? UNKNOWN} style={styles.steps} typography={typography} />
      )}
    </View>
  )
}

/** The steps of the day that no source has counted. */
export const LogStepActivity = ({ counted, total, text, ...props }: Props) => (
  <LogFormPage
    canSave={props.canSave}
    onSave={props.onSave}
    saveTitle={`${texts}.save`}
    title={`${texts}.title`}
  >
    {!isDateCurrent(props.day) && (
      <LocalisedText
        verbatim={formatFullDate(props.day)}
        marginTop={Spacing.xs}
        textAlign="center"
        typography="description"
      />
    )}
    <DayFailure day={props.day} style={styles.failure} />
    <View style={styles.sum}>
      {counted.map(({ provider, steps }) => (
        <Row key={provider} label={`${provider} steps`} steps={steps} />
      ))}
      <Row label={I18n.t(`${texts}.otherSteps`)} steps={props.recorded}>
        {text !== undefined && (
          <CustomTextInput
            accessibilityLabel={I18n.t(`${texts}.otherSteps`)}
            containerStyle={styles.field}
            keyboardType="numeric"
            onBlur={props.onLeaveField}
            onChangeText={props.onChangeText}
            returnKeyType="done"
            style={styles.typed}
            value={text}
          />
        )}
      </Row>
      <Row isTotal label={I18n.t(`${texts}.total`)} steps={total} />
    </View>
  </LogFormPage>
)

const styles = StyleSheet.create({
  failure: { marginTop: VerticalSpacing.l },
  sum: { marginTop: VerticalSpacing.xl },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.m, minHeight: rem(54) },
  total: { marginTop: Spacing.m, borderTopColor: appColors.border_gray_3, borderTopWidth: 1 },
  label: { flex: 1 },
  // In line with the digits inside the field.
  steps: { paddingRight: rem(19) },
  field: { width: '42%', marginTop: 0 },
  typed: { textAlign: 'right', fontSize: typographyFontSizes.regular },
})
