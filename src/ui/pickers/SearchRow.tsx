import Search from 'lucide-react-native/icons/search'
import { useRef } from 'react'
import type { ComponentRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { SheetTextInput } from '@/platform/sheetTextInput'
import { CloseButton } from '../buttons/CloseButton'
import { useSearchText } from '../inputs/useSearchText'
import { appColors } from '../theme/colors'
import { MAX_FONT_SIZE_MULTIPLIER, RoundSansFont } from '../theme/fonts'
import { typographyFontSizes } from '../theme/typography'
import { rem } from '../theme/units'

type Props = {
  text: string
  onChangeText: (text: string) => void
  placeholder?: TranslationKey
  testID?: string
}

export function SearchRow({ text, onChangeText, placeholder, testID }: Props) {
  const input = useRef<ComponentRef<typeof SheetTextInput>>(null)
  const clear = () => {
    onChangeText('')
    input.current?.focus()
  }
  return (
    <View style={styles.row}>
      <Search color={appColors.primary_blue} size={rem(20)} />
      <SheetTextInput
        ref={input}
        accessibilityLabel={I18n.t('app.common.accessibility.search')}
        autoCorrect={false}
        maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
        placeholder={placeholder ? I18n.t(placeholder) : 'e.g. Breast Cancer'}
        placeholderTextColor={appColors.primary_blueOpaque}
        returnKeyLabel="Done"
        returnKeyType="done"
        style={styles.input}
        testID={testID && `${testID}SearchField`}
        {...useSearchText(text, onChangeText)}
      />
      {text !== '' && (
        <CloseButton label={I18n.t('app.common.searchBar.clear')} onPress={clear} size={rem(20)} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginTop: 12,
    paddingLeft: rem(14),
    borderColor: appColors.border_gray_2,
    borderRadius: 24,
    borderWidth: 1,
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingHorizontal: rem(10),
    color: appColors.primary_blue,
    fontFamily: RoundSansFont.regular,
    fontSize: typographyFontSizes.small,
  },
})
