import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import { Pressable, StyleSheet } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'
import { headerRow } from './headerRow'
import { dropdownTexts } from './texts'

type Props = {
  /** What there is to choose. */
  name: string
  hasSelection: boolean
  /** The one chosen item; several show as chips below instead. */
  selectedTitle?: string
  showPrompt: boolean
  isExpanded: boolean
  disabled: boolean
  hasError: boolean
  onPress: () => void
  testID?: string
}

const prompt = (name: string) =>
  I18n.t('app.common.dropdown.placeholder', { placeholder: name.toLowerCase() })

/** The underlined row that tells the choice and unfolds the list. */
export function DropdownHeader(props: Props) {
  const { name, hasSelection, selectedTitle, showPrompt, isExpanded } = props
  const text = selectedTitle ?? (showPrompt && !hasSelection ? prompt(name) : name)
  const isDimmed = selectedTitle === undefined && !(hasSelection && showPrompt)
  const Chevron = isExpanded ? ChevronUp : ChevronDown

  return (
    <Pressable
      accessibilityLabel={selectedTitle === undefined ? text : `${name}: ${text}`}
      accessibilityRole="button"
      aria-expanded={isExpanded}
      disabled={props.disabled}
      onPress={props.onPress}
      style={[headerRow.row, props.hasError && headerRow.wrong]}
      testID={props.testID}
    >
      <LocalisedText
        verbatim={text}
        style={[styles.text, dropdownTexts.main, isDimmed && dropdownTexts.dimmed]}
      />
      <Chevron color={appColors.primary_blue} size={rem(22)} strokeWidth={1.5} />
    </Pressable>
  )
}

const styles = StyleSheet.create({ text: { flex: 1 } })
