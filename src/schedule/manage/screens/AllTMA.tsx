/*
 * Renders two sections, current and past, for whichever kind of item the caller supplies. The
 * caller provides the keys and the rows, and the list adds headers, spacing, a message for an
 * empty section and a button back. Each section carries its own texts and an isActive flag, so the
 * render callbacks need not know which section they are in.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import type { ReactElement } from 'react'
import { SectionList, StyleSheet, View } from 'react-native'

import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { CareRow } from '../components/CareRow'
import { Detail } from '../components/Detail'
import { SectionHeader } from '../components/SectionHeader'
import { UnlessFailed } from '../components/UnlessFailed'
import type { ContentType } from '../types'

type Props<Item> = {
  contentType: ContentType
  current: readonly Item[]
  past: readonly Item[]
  /**
   * Must be unique across both sections, since they share one list.
   */
  keyOf: (item: Item) => string
  /**
   * isActive is true for rows of the current section and false for those of the past one.
   */
  renderItem: (item: Item, isActive: boolean) => ReactElement
  onBackPress: () => void
}

/** All medications, or all appointments: first the current ones, then those that are over. */
export function AllTMA<Item>({ contentType, current, past, ...props }: Props<Item>) {
  // The const assertion keeps the literal type, which lets the keys built from it be checked as
  // translation keys.
  const texts = `app.mycare.allMedicationsAndAppointments.${contentType}` as const
  // Both sections are present even without data, so their headers remain and the footer can show
  // the empty text.
  const sections = [
    { title: `${texts}.current`, empty: `${texts}.noCurrent`, data: current, isActive: true },
    { title: `${texts}.past`, empty: `${texts}.noPast`, data: past, isActive: false },
  ] as const
  return (
    <SectionList
      contentContainerStyle={styles.content}
      initialNumToRender={20}
      keyExtractor={props.keyOf}
      sections={sections}
      renderSectionHeader={({ section }) => (
        <SectionHeader contentType={contentType} style={styles.header} title={section.title} />
      )}
      renderItem={({ item, section }) => (
        <View style={styles.row}>{props.renderItem(item, section.isActive)}</View>
      )}
      renderSectionFooter={({ section }) => (
        <View style={styles.sectionEnd}>
          {section.data.length === 0 && (
            <UnlessFailed contentType={contentType} style={styles.row}>
              <CareRow style={styles.row}>
                <Detail translationKey={section.empty} />
              </CareRow>
            </UnlessFailed>
          )}
        </View>
      )}
      ListFooterComponent={
        <OutlineButton
          externalStyles={styles.back}
          leftTitleAccessory={<ChevronLeft color={appColors.primary_blue} size={rem(20)} />}
          onPress={props.onBackPress}
          title="app.mycare.allMedicationsAndAppointments.backToManageCare"
        />
      }
      ListFooterComponentStyle={styles.footer}
    />
  )
}

/**
 * The content and the footer both grow, so with few items the back button is pushed to the bottom
 * of the screen; with many it follows the last section. The header has an opaque background, which
 * keeps rows from showing through if it sticks while they scroll beneath.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  header: {
    paddingHorizontal: Spacing.l,
    paddingVertical: Spacing.m,
    borderColor: appColors.border_gray_2,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    backgroundColor: appColors.background_white,
  },
  row: { marginTop: Spacing.s, marginHorizontal: Spacing.l },
  sectionEnd: { paddingBottom: Spacing.l },
  footer: { flexGrow: 1, justifyContent: 'flex-end', padding: Spacing.l },
  back: { marginTop: 0 },
})
