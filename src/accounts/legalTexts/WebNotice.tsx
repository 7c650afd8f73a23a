import { StyleSheet } from 'react-native'

import { buildSettings } from '@/platform/buildSettings'
import { openLink } from '@/platform/links'
import { TextLink } from '@/ui/buttons/TextLink'

// Where no browser opens, the same text stands right below.
const open = () => openLink(buildSettings.PRIVACY_POLICY_WEB_LINK ?? '').catch(() => undefined)

/** Leads to the privacy policy on the web. */
export const WebNotice = () => (
  <TextLink
    onPress={open}
    style={styles.link}
    textStyle={styles.text}
    title="app.common.privacyPolicy.description_html"
    typography="smallDescription"
  />
)

const styles = StyleSheet.create({
  link: { justifyContent: 'flex-start' },
  text: { flexShrink: 1, textAlign: 'left' },
})
