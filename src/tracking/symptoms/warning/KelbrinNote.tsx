// eslint-disable-next-line @typescript-eslint/no-restricted-imports -- a link inside a sentence needs nested texts
import { StyleSheet, Text } from 'react-native'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { buildSettings } from '@/platform/buildSettings'
import { crashReporting } from '@/platform/crashReporting'
import { openLink } from '@/platform/links'
import { pressableText } from '@/platform/pressableText'
import { appColors } from '@/ui/theme/colors'
import { MAX_FONT_SIZE_MULTIPLIER, RoundSansFont } from '@/ui/theme/fonts'
import { Spacing } from '@/ui/theme/spacing'
import { textSize } from '@/ui/theme/typography'

/** The partner hospital's hotline, in the hospital's own words. A build without its number has none. */
export function KelbrinNote({ isVisible = false }: { isVisible?: boolean }) {
  const trackEvent = useTrackEvent()
  const { THE_KELBRIN_PARDOLLOW_HOTLINE: link, THE_KELBRIN_PARDOLLOW_HOTLINE_TEXT: number } =
    buildSettings
  if (!isVisible || !link || !number) return null

  const call = () => {
    trackEvent('clickedHotlineKelbrin')
    openLink(link).catch((error) => crashReporting.captureException(error, { level: 'warning' }))
  }

  return (
    <Text maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER} style={styles.note}>
      <Text style={styles.label}>Note:</Text> If you are a Kelbrin patient who is currently
      receiving treatment and you are displaying the symptoms of coronavirus, or other illness,
      please call The Kelbrin Pardollow Hotline on{' '}
      <Text style={styles.number} {...pressableText(call)}>
        {number}
      </Text>
      , 24 hours a day, seven days a week.
    </Text>
  )
}

const styles = StyleSheet.create({
  note: {
    marginTop: Spacing.xxl,
    color: appColors.primary_blue,
    fontFamily: RoundSansFont.regular,
    fontSize: textSize(14),
    lineHeight: textSize(20),
  },
  label: { color: appColors.accent_redAlert, fontFamily: RoundSansFont.semiBold },
  number: { fontFamily: RoundSansFont.semiBold, textDecorationLine: 'underline' },
})
