import { StyleSheet, View } from 'react-native'

import { TextLink } from '@/ui/buttons/TextLink'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = { notes: string; enableNotes: boolean; onEditNotePress: () => void }

/** A user who may no longer write notes still sees one that was written before. */
export function AppointmentNote({ notes, enableNotes, onEditNotePress }: Props) {
  if (!enableNotes) {
    if (!notes) return null
    return (
      <View style={[styles.note, styles.kept]}>
        <LocalisedText
          translationKey="app.mycare.logAppointment.keptNote_html"
          options={{ note: notes }}
          typography="smallDescription"
        />
      </View>
    )
  }
  return (
    <View style={styles.note}>
      <LocalisedText
        translationKey="app.mycare.logAppointment.noteEditLabel"
        typography="smallDescriptionSemiBold"
      />
      <LocalisedText
        {...(notes ? { verbatim: notes } : { translationKey: 'app.mycare.logAppointment.nothing' })}
        typography="smallDescription"
        testID="noteLabel"
      />
      <TextLink
        color="primary_plum"
        onPress={onEditNotePress}
        role="button"
        style={styles.edit}
        title="app.mycare.logAppointment.editNote"
        typography="smallHyperlink"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  note: {
    marginTop: Spacing.m,
    paddingHorizontal: Spacing.m,
    paddingTop: Spacing.m,
    backgroundColor: appColors.background_purple_3,
    borderRadius: rem(12),
  },
  kept: { paddingBottom: Spacing.m },
  edit: { alignSelf: 'flex-start' },
})
