/*
 * Draws the card that report sections are put in: a header with a title, an optional subtitle and
 * an optional link, and below it whatever children the caller passes. The card keeps no state; the
 * link's press handler comes from the caller.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import type { PropsWithChildren } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import type { TextStyle } from 'react-native'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { cardFrame } from '@/ui/cards/cardFrame'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

/**
 * The text is a key that is also read out by screen readers, joined to the title of the card.
 */
type Link = { text: TranslationKey; onPress: () => void; testID?: string }

/**
 * The link may be false, so that a caller can write a condition followed by && and the link.
 * Without a subtitle or a link, nothing is rendered in its place.
 */
type Props = PropsWithChildren<{
  title: TranslationKey
  subtitle?: TranslationKey
  /** Of the subtitle's marked parts. */
  subtitleStyles?: TextStyle[]
  /** The "See all" at the right of the title. */
  link?: Link | false
  testID?: string
  headerTestID?: string
}>

/**
 * Several cards may carry the same link text, so the spoken label adds the card's title to tell
 * them apart.
 */
const SeeAll = ({ text, onPress, testID, title }: Link & { title: TranslationKey }) => (
  <TouchableOpacity
    accessibilityLabel={`${I18n.t(text)}: ${I18n.t(title)}`}
    accessibilityRole="button"
    onPress={onPress}
    style={styles.link}
    testID={testID}
  >
    <LocalisedText translationKey={text} typography="smallDescription" />
    <ChevronRight color={appColors.primary_blue} size={rem(20)} />
  </TouchableOpacity>
)

/** A white box with a header over a rule. Its body has no padding: rows and charts bring theirs. */
export const ReportCard = ({
  title,
  subtitle,
  subtitleStyles,
  link,
  testID,
  headerTestID,
  children,
}: Props) => (
  <View style={cardFrame.card} testID={testID}>
    <View style={styles.header} testID={headerTestID}>
      <View style={styles.titles}>
        <LocalisedText translationKey={title} typography="h3" role="heading" />
        {subtitle && (
          <LocalisedText
            translationKey={subtitle}
            externalBindingStyles={subtitleStyles}
            typography="extraSmallDescription"
          />
        )}
      </View>
      {link && <SeeAll {...link} title={title} />}
    </View>
    <View style={styles.body}>{children}</View>
  </View>
)

/**
 * The header has no padding at the right or above and below. The titles and the link bring their
 * own, so the link's touch area reaches the card's right edge and is at least 44 high.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: appColors.border_gray_2,
  },
  titles: { flex: 1, gap: rem(2), paddingVertical: rem(13), paddingRight: Spacing.s },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: Spacing.s },
  body: { paddingVertical: Spacing.xs },
})
