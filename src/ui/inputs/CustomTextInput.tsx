import { useRef, useState } from 'react'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, TextInput, View } from 'react-native'
import type {
  StyleProp,
  TextInputContentSizeChangeEvent,
  TextInputProps,
  TextStyle,
  ViewStyle,
} from 'react-native'
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated'

import { I18n } from '../../i18n/I18n'
import type { TextOptions, TranslationKey } from '../../i18n/types'
import { useLocale } from '../../i18n/useLocale'
import { LocalisedText } from '../text/LocalisedText'
import { keyOrText } from '../text/keyOrText'
import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { MAX_FONT_SIZE_MULTIPLIER, RoundSansFont } from '../theme/fonts'
import { typographyFontSizes } from '../theme/typography'
import { rem } from '../theme/units'
import { PasswordToggle } from './PasswordToggle'
import {
  defaultInputHeight,
  defaultTopMargin,
  defaultVerticalInputContainerPadding,
  inputNameHeight,
} from './inputSizes'

export type CustomTextInputProps = Omit<TextInputProps, 'placeholder' | 'placeholderTextColor'> & {
  placeholder?: TranslationKey
  placeholderOptions?: TextOptions
  placeholderTextColor?: AppColor
  /** The name above the frame. */
  inputName?: TranslationKey
  inputNameOptions?: TextOptions
  nameTextColor?: AppColor
  fieldNameStyle?: StyleProp<TextStyle>
  /** Cleans each new text before it is handed on. */
  transform?: (text: string) => string
  /** A button at the right of the frame; a field of hidden text has its eye there. */
  rightButton?: ReactNode
  rightButtonTestID?: string
  /** Greyed, and without input; `editable` alone keeps the normal look. */
  disabled?: boolean
  /** A translation key, or a finished text; any text puts the field in its error state. */
  error?: string
  /** When false, only the border tells of an error. */
  enableErrorHandling?: boolean
  /** A small text in the lower right corner, such as a count of characters. */
  infoLabel?: string
  /** The smallest and the largest height of a field of several lines. */
  multilineBaseHeight?: number
  maxInputHeightThreshold?: number
  containerStyle?: StyleProp<ViewStyle>
  inputContainerStyle?: StyleProp<ViewStyle>
}

const borderColors = [appColors.border_gray_2, appColors.accent_redAlert]

/** The height of the frame for a text of that height. */
const frameHeight = (textHeight: number, smallest: number, largest: number) =>
  Math.min(largest, Math.max(smallest, textHeight + 2.5 * defaultVerticalInputContainerPadding))

/** The labelled text field of every form. */
export function CustomTextInput({
  placeholder,
  placeholderOptions,
  placeholderTextColor = 'primary_blueOpaque',
  inputName,
  inputNameOptions,
  nameTextColor = 'primary_blue',
  fieldNameStyle,
  transform = (text) => text,
  onChangeText,
  onContentSizeChange,
  secureTextEntry = false,
  rightButton,
  testID,
  rightButtonTestID = testID && `${testID}RightButton`,
  disabled = false,
  editable = true,
  error,
  enableErrorHandling = true,
  infoLabel,
  multiline,
  multilineBaseHeight = defaultInputHeight,
  maxInputHeightThreshold = defaultInputHeight,
  style,
  containerStyle,
  inputContainerStyle,
  ...inputProps
}: CustomTextInputProps) {
  useLocale()
  const input = useRef<TextInput>(null)
  const [isTextHidden, setIsTextHidden] = useState(secureTextEntry)
  const [textHeight, setTextHeight] = useState(0)
  const height = frameHeight(textHeight, multilineBaseHeight, maxInputHeightThreshold)
  const takesInput = editable && !disabled

  const errorLevel = useDerivedValue(() => withTiming(error ? 1 : 0))
  const frameStyle = useAnimatedStyle(() => ({
    height: withTiming(multiline ? height : defaultInputHeight),
    borderColor: interpolateColor(errorLevel.value, [0, 1], borderColors),
  }))

  const growWithText = (event: TextInputContentSizeChangeEvent) => {
    onContentSizeChange?.(event)
    setTextHeight(event.nativeEvent.contentSize.height)
  }

  return (
    <View style={[styles.field, containerStyle]} pointerEvents={takesInput ? 'auto' : 'none'}>
      {inputName && (
        <LocalisedText
          translationKey={inputName}
          options={inputNameOptions}
          typography="smallDescription"
          color={nameTextColor}
          style={[styles.name, disabled && styles.dimmed, fieldNameStyle]}
        />
      )}
      <Pressable accessible={false} onPress={() => input.current?.focus()}>
        <Animated.View
          style={[
            styles.frame,
            multiline && styles.multilineFrame,
            disabled && styles.disabledFrame,
            frameStyle,
            inputContainerStyle,
          ]}
        >
          <TextInput
            ref={input}
            accessibilityLabel={inputName && I18n.t(inputName, inputNameOptions)}
            aria-invalid={!!error}
            autoCapitalize="none"
            maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
            {...inputProps}
            editable={takesInput}
            multiline={multiline}
            onChangeText={(text) => onChangeText?.(transform(text))}
            onContentSizeChange={growWithText}
            placeholder={placeholder && I18n.t(placeholder, placeholderOptions)}
            placeholderTextColor={appColors[placeholderTextColor]}
            secureTextEntry={isTextHidden}
            style={[styles.text, disabled && styles.dimmed, infoLabel && styles.aboveLabel, style]}
            testID={testID}
          />
          {secureTextEntry ? (
            <PasswordToggle
              isTextHidden={isTextHidden}
              onPress={() => setIsTextHidden(!isTextHidden)}
              testID={rightButtonTestID}
            />
          ) : (
            rightButton
          )}
          {infoLabel && (
            <LocalisedText
              {...keyOrText(infoLabel)}
              typography="extraSmallDescription"
              color="primary_blueOpaque"
              style={styles.infoLabel}
            />
          )}
        </Animated.View>
      </Pressable>
      {enableErrorHandling && error && (
        <LocalisedText
          {...keyOrText(error)}
          typography="smallDescription"
          color="accent_redAlert"
          style={styles.error}
          role="alert"
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { marginTop: defaultTopMargin, width: '100%' },
  name: { minHeight: inputNameHeight, marginBottom: 4 },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: appColors.background_white,
    borderRadius: 4,
    borderWidth: 1,
    paddingVertical: defaultVerticalInputContainerPadding,
    paddingHorizontal: rem(18),
  },
  multilineFrame: { alignItems: 'flex-start' },
  disabledFrame: { backgroundColor: appColors.background_gray_3 },
  text: {
    flex: 1,
    // Large text leaves the button its room.
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    textAlign: 'left',
    textAlignVertical: 'center',
    color: appColors.primary_blue,
    fontFamily: RoundSansFont.regular,
    fontSize: typographyFontSizes.small,
  },
  aboveLabel: { marginBottom: 30 },
  infoLabel: { position: 'absolute', right: 15, bottom: 15 },
  error: { marginTop: 10 },
  dimmed: { opacity: 0.5 },
})
