import Plus from 'lucide-react-native/icons/plus'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { ChevronLink } from '@/ui/buttons/ChevronLink'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import type { ContentType } from '../types'
import { SectionHeader } from './SectionHeader'
import { UnlessFailed } from './UnlessFailed'

const PREVIEW = 5
const SEE_ALL = 'app.mycare.manageCare.seeAll'

type Props<Item> = {
  contentType: ContentType
  items: readonly Item[]
  /** Gives its row a key. */
  renderItem: (item: Item) => ReactNode
  onSeeAll: (contentType: ContentType) => void
  onAdd: () => void
}

/** A list folded to its first rows, with the ways to all of it and to a new entry. */
export const Accordion = <Item,>({ contentType, items, renderItem, ...props }: Props<Item>) => (
  <View style={styles.section}>
    <SectionHeader contentType={contentType} title={`app.mycare.manageCare.${contentType}.title`}>
      <ChevronLink
        accessibilityLabel={`${I18n.t(SEE_ALL)}: ${I18n.t(`app.mycare.manageCare.${contentType}.title`)}`}
        direction="forward"
        onPress={() => props.onSeeAll(contentType)}
        testID={`${contentType}SeeAll`}
        title={SEE_ALL}
      />
    </SectionHeader>
    {items.slice(0, PREVIEW).map(renderItem)}
    {items.length === 0 && <UnlessFailed contentType={contentType} />}
    <PrimaryButton
      externalStyles={styles.add}
      leftTitleAccessory={<Plus color={appColors.primary_white} size={rem(20)} />}
      onPress={props.onAdd}
      title={`app.mycare.manageCare.${contentType}.bottomButtonTitle`}
    />
  </View>
)

const styles = StyleSheet.create({
  section: { gap: Spacing.s },
  add: { marginTop: Spacing.s },
})
