import Pencil from 'lucide-react-native/icons/pencil'
import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { IconButton } from '@/ui/buttons/IconButton'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { listStyles } from './typeList'

type Props = { title: TranslationKey; showButton?: boolean; onEdit?: () => void }

export const ListHeader = ({ title, showButton, onEdit }: Props) => (
  <View style={[styles.header, showButton && styles.withButton]}>
    <LocalisedText translationKey={title} role="heading" style={listStyles.words} typography="h3" />
    {showButton && (
      <IconButton
        Icon={Pencil}
        label={I18n.t('app.logs.selectSymptom.editPrioritised')}
        color="primary_purple"
        onPress={onEdit}
      />
    )}
  </View>
)

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rem(60),
    paddingTop: Spacing.s,
    paddingBottom: Spacing.xs,
    paddingHorizontal: Spacing.xl,
  },
  withButton: { paddingRight: Spacing.xs },
})
