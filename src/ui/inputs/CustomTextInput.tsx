import { useRef, useState } from 'react'
import { TextInput, View } from 'react-native'
import type { TextInputContentSizeChangeEvent } from 'react-native'
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated'

import { I18n } from '@/i18n/I18n'
import { useLocale } from '@/i18n/useLocale'
import { PRESS_WINDOW } from '../buttons/PrimaryButton'
import { useThrottle } from '../buttons/useThrottle'
import { keyOrText } from '../text/keyOrText'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { MAX_FONT_SIZE_MULTIPLIER } from '../theme/fonts'
import { FieldError } from './FieldError'
import { defaultInputHeight, defaultVerticalInputContainerPadding } from './inputSizes'
import { applyMask, unmask } from './mask'
import { PasswordToggle } from './PasswordToggle'
import type { CustomTextInputProps } from './textInputProps'
import { LABEL_ROOM, textInputStyles as styles } from './textInputStyles'
import { useFittingLine } from './useFittingLine'

const takeTouch = () => true

const numberKeyboards = ['numeric', 'number-pad', 'decimal-pad']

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
  const isNumber = numberKeyboards.includes(inputProps.keyboardType ?? '')
  const name = inputName && I18n.t(inputName, inputNameOptions)
  const hint = placeholder && I18n.t(placeholder, placeholderOptions)

  // What is typed scrolls sideways, and keeps its size.
  const fixedText = value ? (editable ? '' : value) : hint
  const fittingLine = useFittingLine(multiline ? '' : fixedText)
  const submit = useThrottle(onSubmitEditing, PRESS_WINDOW)

  const errorLevel = useDerivedValue(() => withTiming(error ? 1 : 0))
  const frameStyle = useAnimatedStyle(() => ({
    height: withTiming(multiline ? height : defaultInputHeight),
    borderColor: interpolateColor(errorLevel.value, [0, 1], borderColors),
  }))

  const type = (entered: string) => {
    // A keyboard's suggestion comes with a blank, and " 70" is no number.
    const shown = isNumber ? entered.trim() : entered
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
          // A new number takes the old one's place: typed between its digits, it would make a third one.
          selectTextOnFocus={isNumber}
          {...inputProps}
          editable={takesInput}
          multiline={multiline}
          onChangeText={type}
          onContentSizeChange={growWithText}
          onLayout={fittingLine.onLayout}
          onSubmitEditing={onSubmitEditing && submit}
          placeholder={hint}
          placeholderTextColor={appColors[placeholderTextColor]}
          secureTextEntry={isTextHidden}
          style={[
            styles.text,
            fittingLine.style,
            multiline && styles.multilineText,
            disabled && styles.dimmed,
            style,
          ]}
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
      {enableErrorHandling && <FieldError error={error} />}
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
