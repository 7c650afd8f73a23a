import { Keyboard, StyleSheet, View } from 'react-native'

import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { defaultInputHeight, defaultTopMargin, inputNameHeight } from '@/ui/inputs/inputSizes'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { FieldPair } from '../../components/FieldPair'

const texts = 'app.logs.logBloodPressure'

type Props = { onEntry: () => void }

const PressureField = ({ name, onEntry }: Props & { name: 'systolic' | 'diastolic' }) => (
  <FormTextInput
    name={name}
    inputName={`${texts}.${name}`}
    keyboardType="number-pad"
    onChangeEffect={onEntry}
    onSubmitEditing={Keyboard.dismiss}
    placeholder={`${texts}.placeholder`}
    returnKeyType="done"
    testID={name}
  />
)

export const PressureFields = ({ onEntry }: Props) => (
  <FieldPair
    leftShare={0.51}
    left={<PressureField name="systolic" onEntry={onEntry} />}
    between={
      <View aria-hidden style={styles.slash}>
        <LocalisedText verbatim="/" typography="h1" />
      </View>
    }
    right={<PressureField name="diastolic" onEntry={onEntry} />}
  />
)

const styles = StyleSheet.create({
  slash: {
    height: defaultInputHeight,
    justifyContent: 'center',
    marginTop: defaultTopMargin + inputNameHeight + Spacing.xs,
  },
})
