import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { cardFrame } from '@/ui/cards/cardFrame'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'

type Props = PropsWithChildren<{
  notice: LocalisedTextProps
  backTitle: TranslationKey
  onBackPress: () => void
  deleteTitle: TranslationKey
  onDeletePress: () => void
}>

/** The screen of something that is over: it can be read and deleted, but not changed. */
export const PastRecord = (props: Props) => (
  <ScreenContainer containerStyles={styles.content} contentWrapperType="ScrollView">
    <LocalisedText {...props.notice} typography="descriptionSemiBold" role="heading" />
    <View style={styles.card}>{props.children}</View>
    <OutlineButton onPress={props.onBackPress} title={props.backTitle} />
    <TextLink
      color="primary_blueOpaque"
      onPress={props.onDeletePress}
      role="button"
      style={styles.delete}
      title={props.deleteTitle}
      typography="smallDescription"
    />
  </ScreenContainer>
)

const styles = StyleSheet.create({
  content: { paddingVertical: Spacing.xxl },
  card: { ...cardFrame.card, gap: Spacing.xs, marginTop: Spacing.l, padding: Spacing.l },
  delete: { marginTop: Spacing.xl },
})
