import { useRef, useState } from 'react'
import { Platform, Pressable, StyleSheet, TextInput, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'

import { I18n } from '@/i18n/I18n'
import { AlertText } from '../text/AlertText'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { elevationShadowStyle } from '../theme/shadow'
import { VerticalSpacing } from '../theme/spacing'
import { rem } from '../theme/units'
import { BlinkingCursor } from './BlinkingCursor'
import { formatToDecimalsOnly } from './formatters'

export const CODE_LENGTH = 4

const cells = Array.from({ length: CODE_LENGTH }, (_, index) => index)

type Props = { value: string; setValue: (code: string) => void; error: boolean }

/** Four cells for the digits of a one-time code, over one text field that takes them all. */
export function OTPCodeInput({ value, setValue, error }: Props) {
  const input = useRef<TextInput>(null)
  const [isFocused, setIsFocused] = useState(false)

  const change = (text: string) => {
    const code = formatToDecimalsOnly(text).slice(0, CODE_LENGTH)
    setValue(code)
    if (code.length === CODE_LENGTH) input.current?.blur()
  }
  const typeAgainFrom = (cell: number) => {
    setValue(value.slice(0, cell))
    input.current?.focus()
  }

  return (
    <View>
      <View style={styles.cells}>
        <TextInput
          ref={input}
          accessibilityLabel={I18n.t('app.login.verifyCode.code')}
          autoComplete={Platform.OS === 'android' ? 'sms-otp' : 'one-time-code'}
          caretHidden
          inputMode="numeric"
          onBlur={() => setIsFocused(false)}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          selectionColor="transparent"
          style={[styles.input, !value && styles.emptyInput]}
          testID="OTPCodeInput"
          textContentType="oneTimeCode"
          value={value}
        />
        {cells.map((cell) => {
          const isCurrent = isFocused && cell === value.length
          return (
            <Pressable
              key={cell}
              accessible={false}
              onPress={() => typeAgainFrom(cell)}
              style={[styles.cell, isCurrent && styles.currentCell, error && styles.wrongCell]}
              tabIndex={-1}
            >
              {isCurrent ? (
                <BlinkingCursor />
              ) : (
                <LocalisedText verbatim={value[cell]} size="extraLarge" font="semiBold" />
              )}
            </Pressable>
          )
        })}
      </View>
      {error && (
        <Animated.View entering={FadeIn}>
          <AlertText
            translationKey="app.onboarding.OTPVerifyCode.incorrectCodeError"
            typography="smallDescriptionSemiBold"
            color="accent_redAlert"
            textAlign="center"
            marginTop={VerticalSpacing.s}
          />
        </Animated.View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  cells: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: rem(16),
    marginTop: VerticalSpacing.xl,
  },
  // iOS gives no touches to a view that is any fainter.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent' },
  // Over the cells, where a long press offers to paste.
  emptyInput: { zIndex: 1 },
  cell: {
    width: Math.max(rem(40), 44),
    height: rem(51),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.background_white,
    borderColor: appColors.border_gray_3,
    borderRadius: rem(10),
    borderWidth: 1,
  },
  currentCell: {
    borderColor: appColors.primary_blue,
    ...elevationShadowStyle(4, appColors.primary_blue),
  },
  wrongCell: { borderColor: appColors.accent_redAlert },
})
