import { StyleSheet } from 'react-native'

import { isDateCurrent } from '@/core/time/dates'
import { formatDayAndMonth, onOneLine } from '@/core/time/formats'
import type { WallTime } from '@/core/time/wallTime'
import { I18n } from '@/i18n/I18n'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { ScrollWithHint } from '@/ui/scroll/ScrollWithHint'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { rem, vrem } from '@/ui/theme/units'
import { useSaveShield } from '@/ui/touch/useSaveShield'
import { FeelingScale } from '../components/FeelingScale'

type Props = {
  firstName: string
  time: WallTime
  value: number
  isSaving: boolean
  onChange: (value: number) => void
  onSave: () => void
}

const questionOn = (time: WallTime, name: string) =>
  isDateCurrent(time)
    ? I18n.t('app.logs.feelingSeverity.title', { name })
    : I18n.t('app.logs.feelingSeverity.titleOfOtherDay', {
        name,
        date: onOneLine(formatDayAndMonth(time)),
      })

export function FeelingSeverity({ firstName, time, value, isSaving, onChange, onSave }: Props) {
  const question = questionOn(time, firstName)
  useSaveShield()
  return (
    <ScrollWithHint contentContainerStyle={styles.content} style={styles.page}>
      <LocalisedText
        verbatim={question}
        marginBottom={VerticalSpacing.m}
        role="heading"
        textAlign="center"
        typography="h1"
      />
      <FeelingScale
        accessibilityLabel={question}
        bottomLabelStyle={styles.struggling}
        bottomLabelText="app.logs.feelingSeverity.bottomLabel"
        cursorSize={rem(50)}
        height={vrem(450)}
        onChange={onChange}
        topLabelStyle={styles.inControl}
        topLabelText="app.logs.feelingSeverity.topLabel"
        value={value}
        width={rem(200)}
      />
      <PrimaryButton
        externalStyles={styles.save}
        isActive={!isSaving}
        onPress={onSave}
        title="app.logs.feelingSeverity.save"
      />
    </ScrollWithHint>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: appColors.background_purple_3 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: Spacing.xxl,
    paddingVertical: VerticalSpacing.m,
  },
  inControl: { color: appColors.accent_green },
  struggling: { color: appColors.accent_redAlert },
  save: { marginTop: VerticalSpacing.l },
})
