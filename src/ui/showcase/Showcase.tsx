/*
 * Chooses one section by the name in the build settings and renders it below that name. When no
 * section has the name, the names that can be chosen are listed instead.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { buildSettings } from '@/platform/buildSettings'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { Spacing, VerticalSpacing } from '../theme/spacing'
import { sections } from './sections'

/** Shows the controls of the kit in their states. Only development builds have it. */
export function Showcase() {
  const name = buildSettings.SHOWCASE ?? ''
  // The lookup yields a loader, and calling it is what requires the section's module. For an
  // unknown name `?.` skips the call and Section stays undefined. Later renders get the same
  // component, since required modules are cached, so the section keeps its state.
  const Section = sections[name]?.()

  return (
    <SafeAreaView style={styles.page}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <LocalisedText verbatim={name} typography="screenTitle" />
        {Section ? (
          <Section />
        ) : (
          <LocalisedText
            verbatim={`There is ${Object.keys(sections).join(', ')}.`}
            typography="description"
          />
        )}
      </ScrollView>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.background_purple_3 },
  content: { flexGrow: 1, paddingHorizontal: Spacing.screenX, paddingVertical: VerticalSpacing.l },
})
