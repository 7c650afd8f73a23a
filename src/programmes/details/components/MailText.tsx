import { StyleSheet } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { TextLink } from '@/ui/buttons/TextLink'

type Props = { text: TranslationKey; options?: TextOptions; write: () => Promise<unknown> }

/** A paragraph that names a mailbox and opens a letter to it. */
export const MailText = ({ text, options, write }: Props) => (
  <TextLink
    onPress={() => write()}
    options={options}
    style={styles.link}
    textStyle={styles.text}
    title={text}
    typography="description"
  />
)

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  text: { flexShrink: 1, textAlign: 'left' },
})
