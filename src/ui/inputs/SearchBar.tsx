import Plus from 'lucide-react-native/icons/plus'
import Search from 'lucide-react-native/icons/search'
import { useRef } from 'react'
import { Pressable, StyleSheet, TextInput, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { useLocale } from '@/i18n/useLocale'
import { device } from '@/platform/device'
import { CloseButton } from '../buttons/CloseButton'
import { IconButton } from '../buttons/IconButton'
import { appColors } from '../theme/colors'
import { MAX_FONT_SIZE_MULTIPLIER, RoundSansFont } from '../theme/fonts'
import { textSize } from '../theme/typography'
import { rem, vrem } from '../theme/units'
import { useSearchText } from './useSearchText'

type Props = {
  /** Also the name of the field. */
  placeholder: TranslationKey
  value?: string
  onChangeText: (text: string) => void
  onResetText: () => void
  onFocus?: () => void
  onBlur?: () => void
  onSubmitEditing?: () => void
  /** Shows a plus while the field is empty, to suggest what the list lacks. */
  onRightButtonPress?: () => void
  testID?: string
}

/** The field above a list that is searched. */
export function SearchBar({
  placeholder,
  value = '',
  onChangeText,
  onResetText,
  onFocus,
  onBlur,
  onSubmitEditing,
  onRightButtonPress,
  testID,
}: Props) {
  useLocale()
  const text = useSearchText(value, onChangeText)
  const input = useRef<TextInput>(null)
  const hadFocus = useRef(false)
  // In a browser a touch beside the field takes its focus before the press is reported.
  const noteFocus = () => {
    hadFocus.current = !!input.current?.isFocused()
    return false
  }
  const toggleFocus = () => (hadFocus.current ? input.current?.blur() : input.current?.focus())

  return (
    <View onStartShouldSetResponderCapture={noteFocus} style={styles.row}>
      <Pressable
        aria-hidden
        focusable={false}
        onPress={toggleFocus}
        style={[styles.button, styles.leftButton]}
      >
        <Search color={appColors.primary_blue} size={rem(24)} />
      </Pressable>
      <TextInput
        ref={input}
        aria-label={I18n.t(placeholder)}
        autoComplete="off"
        autoCorrect={false}
        enterKeyHint="search"
        maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
        onBlur={onBlur}
        onFocus={onFocus}
        onSubmitEditing={onSubmitEditing}
        placeholder={I18n.t(placeholder)}
        placeholderTextColor={appColors.primary_blueOpaque}
        role="searchbox"
        style={styles.text}
        testID={testID}
        {...text}
      />
      {value !== '' && (
        <CloseButton
          label={I18n.t('app.common.searchBar.clear')}
          onPress={onResetText}
          size={rem(26)}
          style={[styles.button, styles.rightButton]}
        />
      )}
      {value === '' && onRightButtonPress && (
        <IconButton
          Icon={Plus}
          label={I18n.t('app.general.add')}
          color="primary_purple"
          onPress={onRightButtonPress}
          size={rem(24)}
          strokeWidth={3}
          style={[styles.button, styles.rightButton]}
          testID="plusButton"
        />
      )}
    </View>
  )
}

const sidePadding = device.isTablet ? '4%' : '8%'

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: appColors.background_white,
    borderBottomColor: appColors.border_gray_2,
    borderBottomWidth: 1,
  },
  button: { minWidth: 44, minHeight: 44, paddingVertical: vrem(10), justifyContent: 'center' },
  leftButton: { paddingLeft: sidePadding },
  rightButton: { paddingRight: sidePadding, alignItems: 'flex-end' },
  text: {
    flex: 1,
    // Large text leaves the button its room.
    minWidth: 0,
    paddingVertical: vrem(20),
    paddingLeft: rem(15),
    color: appColors.primary_blue,
    fontFamily: RoundSansFont.regular,
    fontSize: textSize(16),
  },
})
