import ChevronUp from 'lucide-react-native/icons/chevron-up'
import Search from 'lucide-react-native/icons/search'
import { Pressable, StyleSheet, TextInput } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { IconButton } from '../buttons/IconButton'
import { PrimaryButton } from '../buttons/PrimaryButton'
import { useSearchText } from '../inputs/useSearchText'
import { appColors } from '../theme/colors'
import { MAX_FONT_SIZE_MULTIPLIER, RoundSansFont } from '../theme/fonts'
import { rem } from '../theme/units'
import { headerRow } from './headerRow'
import { dropdownTexts } from './texts'

type Props = {
  /** What there is to choose. */
  name: string
  query: string
  onSearch: (query: string) => void
  multiSelect: boolean
  /** Whether a choice of several may end here. */
  isDone: boolean
  hasError: boolean
  onFold: () => void
  testID?: string
}

/** The row that stands in the header's place while a long list is open. */
export function DropdownSearch(props: Props) {
  const { name, query, onSearch, multiSelect, isDone, hasError, onFold, testID = '' } = props
  const foldTestID = testID && `${testID}DropDownCloseMultiSelect`

  return (
    <Pressable
      accessible={false}
      onPress={onFold}
      style={[headerRow.row, hasError && headerRow.wrong]}
      tabIndex={-1}
    >
      <Search color={appColors.primary_blue} size={rem(20)} />
      <TextInput
        accessibilityLabel={I18n.t('app.common.accessibility.searchList', { name })}
        autoCapitalize="none"
        autoCorrect={false}
        maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
        style={[dropdownTexts.main, styles.input]}
        testID={testID && `${testID}DropDownSearch`}
        {...useSearchText(query, onSearch)}
      />
      {multiSelect ? (
        <PrimaryButton
          externalStyles={styles.done}
          isActive={isDone}
          onPress={onFold}
          testID={foldTestID}
          title="app.general.done"
        />
      ) : (
        <IconButton
          Icon={ChevronUp}
          label={I18n.t('app.common.accessibility.closeList', { name })}
          onPress={onFold}
          strokeWidth={1.5}
          style={styles.fold}
          testID={foldTestID}
        />
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    padding: 0,
    color: appColors.primary_blue,
    fontFamily: RoundSansFont.medium,
  },
  done: { marginTop: 0, marginBottom: rem(6), minWidth: 0 },
  fold: { alignItems: 'flex-end' },
})
