import { StyleSheet, View } from 'react-native'

import { buildSettings } from '@/platform/buildSettings'
import { writeToDataProtection } from '@/platform/mail'
import { pressableText } from '@/platform/pressableText'
import { CARD_PADDING, cardFrame } from '@/ui/cards/cardFrame'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

export const DataUsageInfo = () => (
  <View style={cardFrame.card}>
    <View style={styles.band}>
      <LocalisedText
        translationKey="app.dashboard.dataUsageInfo.title"
        typography="h3"
        role="heading"
      />
    </View>
    <View style={styles.body}>
      <LocalisedText
        translationKey="app.dashboard.dataUsageInfo.description"
        typography="smallDescriptionDark"
      />
      <LocalisedText
        translationKey="app.dashboard.dataUsageInfo.additionalDescription_html"
        options={{ contact: buildSettings.DATA_PROTECTION_MAILBOX }}
        typography="smallDescriptionDark"
        {...pressableText(() => writeToDataProtection())}
      />
    </View>
  </View>
)

const styles = StyleSheet.create({
  band: { padding: CARD_PADDING, backgroundColor: appColors.background_purple_3 },
  body: { gap: rem(10), padding: CARD_PADDING },
})
