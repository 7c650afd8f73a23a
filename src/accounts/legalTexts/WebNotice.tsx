import { StyleSheet } from 'react-native'

import { buildSettings } from '@/platform/buildSettings'
import { openLink } from '@/platform/links'
import { TextLink } from '@/ui/buttons/TextLink'

/** Leads to the privacy policy on the web, where a build knows its address. */
export function WebNotice() {
  const { PRIVACY_POLICY_WEB_LINK: link } = buildSettings
  if (!link) return null
  // Where no browser opens, the same text stands right below.
  const open = () => openLink(link).catch(() => undefined)
  return (
    <TextLink
      onPress={open}
      style={styles.link}
      textStyle={styles.text}
      title="app.common.privacyPolicy.description_html"
      typography="smallDescription"
    />
  )
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  text: { flexShrink: 1, textAlign: 'left' },
})
