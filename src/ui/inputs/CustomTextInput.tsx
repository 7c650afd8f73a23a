import { useRef, useState } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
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

import { I18n } from '@/i18n/I18n'
import type { TextOptions, TranslationKey } from '@/i18n/types'
import { useLocale } from '@/i18n/useLocale'
import { PRESS_WINDOW } from '../buttons/PrimaryButton'
import { useThrottle } from '../buttons/useThrottle'
import { keyOrText } from '../text/keyOrText'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { MAX_FONT_SIZE_MULTIPLIER, RoundSansFont } from '../theme/fonts'
import { typographyFontSizes } from '../theme/typography'
import { rem } from '../theme/units'
import {
  defaultInputHeight,
  defaultTopMargin,
  defaultVerticalInputContainerPadding,
  inputNameHeight,
} from './inputSizes'
import { applyMask, unmask } from './mask'
import type { Mask } from './mask'
import { PasswordToggle } from './PasswordToggle'

export type CustomTextInputProps = Omit<TextInputProps, 'placeholder' | 'placeholderTextColor'> & {
  placeholder?: TranslationKey
  placeholderOptions?: TextOptions
  placeholderTextColor?: AppColor
  /** The name above the frame. */
  inputName?: TranslationKey
  inputNameOptions?: TextOptions
  nameTextColor?: AppColor
  fieldNameStyle?: StyleProp<TextStyle>
  /** Cleans each new text before it is handed on; without a result the text stays as typed. */
  transform?: (text: string) => string | undefined
  /** A button or a picture at the right of the frame; a field of hidden text has its eye there. */
  rightButton?: ReactNode
  rightButtonTestID?: string
  /** Greyed, and without input; `editable` alone keeps the normal look. */
  disabled?: boolean
  /** A translation key, or a finished text; any text puts the field in its error state. */
  error?: string
  /** When false, only the border tells of an error. */
  enableErrorHandling?: boolean
  /** Formats the text as it is typed; the owner gets and gives the typed characters only. */
  mask?: Mask
  /** A small text in the lower right corner, such as a count of characters. */
  infoLabel?: string
  /** The smallest and the largest height of a field of several lines. */
  multilineBaseHeight?: number
  maxInputHeightThreshold?: number
  containerStyle?: StyleProp<ViewStyle>
  inputContainerStyle?: StyleProp<ViewStyle>
}

const takeTouch = () => true

const LABEL_ROOM = 30

const borderColors = [appColors.border_gray_2, appColors.accent_redAlert]

/** The height of the frame for a text of that height. */
const frameHeight = (contentHeight: number, smallest: number, largest: number) =>
  Math.min(largest, Math.max(smallest, contentHeight + 2.5 * defaultVerticalInputContainerPadding))

function TextField({
  placeholder,
  placeholderOptions,
  placeholderTextColor = 'primary_blueOpaque',
  inputName,
  inputNameOptions,
  nameTextColor = 'primary_blue',
  fieldNameStyle,
  value,
  mask,
  transform,
  onChangeText,
  onContentSizeChange,
  onSubmitEditing,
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
  const [contentHeight, setContentHeight] = useState(0)
  const height = frameHeight(contentHeight, multilineBaseHeight, maxInputHeightThreshold)
  const takesInput = editable && !disabled
  const name = inputName && I18n.t(inputName, inputNameOptions)
  const hint = placeholder && I18n.t(placeholder, placeholderOptions)

  const submit = useThrottle(onSubmitEditing, PRESS_WINDOW)

  const errorLevel = useDerivedValue(() => withTiming(error ? 1 : 0))
  const frameStyle = useAnimatedStyle(() => ({
    height: withTiming(multiline ? height : defaultInputHeight),
    borderColor: interpolateColor(errorLevel.value, [0, 1], borderColors),
  }))

  const type = (shown: string) => {
    const text = mask ? unmask(shown, mask) : shown
    onChangeText?.(transform?.(text) ?? text)
  }
  const growWithText = (event: TextInputContentSizeChangeEvent) => {
    onContentSizeChange?.(event)
    setContentHeight(event.nativeEvent.contentSize.height + (infoLabel ? LABEL_ROOM : 0))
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
      <Animated.View
        onResponderRelease={() => input.current?.focus()}
        onStartShouldSetResponder={takeTouch}
        style={[
          styles.frame,
          multiline && styles.multilineFrame,
          infoLabel && styles.labelledFrame,
          disabled && styles.disabledFrame,
          !!(secureTextEntry || rightButton) && styles.frameWithButton,
          frameStyle,
          inputContainerStyle,
        ]}
      >
        <TextInput
          ref={input}
          accessibilityLabel={name ?? hint}
          aria-invalid={!!error}
          autoCapitalize="none"
          maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
          maxLength={mask?.length}
          {...inputProps}
          editable={takesInput}
          multiline={multiline}
          onChangeText={type}
          onContentSizeChange={growWithText}
          onSubmitEditing={onSubmitEditing && submit}
          placeholder={hint}
          placeholderTextColor={appColors[placeholderTextColor]}
          secureTextEntry={isTextHidden}
          style={[styles.text, multiline && styles.multilineText, disabled && styles.dimmed, style]}
          testID={testID}
          value={mask && value ? applyMask(value, mask) : value}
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

/** The labelled text field of every form. With another name or placeholder it is another field. */
export function CustomTextInput(props: CustomTextInputProps) {
  const { inputName, placeholder, placeholderOptions } = props
  return (
    <TextField
      key={`${inputName} ${placeholder && I18n.t(placeholder, placeholderOptions)}`}
      {...props}
    />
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
    paddingLeft: rem(18),
    paddingRight: rem(18),
  },
  multilineFrame: { alignItems: 'flex-start' },
  labelledFrame: { paddingBottom: defaultVerticalInputContainerPadding + LABEL_ROOM },
  frameWithButton: { gap: rem(6), paddingRight: rem(12) },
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
  // As high as its text, which is how browsers tell that height.
  multilineText: { alignSelf: 'flex-start', maxHeight: '100%' },
  infoLabel: { position: 'absolute', right: 15, bottom: 15 },
  error: { marginTop: 10 },
  dimmed: { opacity: 0.5 },
})
