import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { DropdownContainer } from '@/ui/dropdown/DropdownContainer'
import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'
import { API_HOST_TYPE, apiHostTypes } from '../apiHost'
import type { ApiHostType } from '../apiHost'

type Props = {
  type: ApiHostType
  feature: string
  host: string
  onChooseType: (type: ApiHostType) => void
  onChangeFeature: (feature: string) => void
}

const hosts = apiHostTypes.map((id) => ({ id, title: API_HOST_TYPE[id] }))

// Only testers come here, and they read plain English.
const plain = (text: string) => text as TranslationKey

/** Where a tester chooses the backend. */
export const APIHostSelection = (props: Props) => (
  <ScreenContainer
    backgroundColor="background_purple_3"
    contentWrapperType="KeyboardAwareScrollView"
    containerStyles={styles.content}
  >
    <DropdownContainer
      dropdownValues={hosts}
      onChange={props.onChooseType}
      placeholder="API Host"
      selectedValue={props.type}
      testID="ApiDropdown"
    />
    {props.type === 'FEATURE' && (
      <CustomTextInput
        inputName={plain('Your feature branch')}
        maxLength={100}
        onChangeText={props.onChangeFeature}
        placeholder={plain('Insert the name of the feature branch')}
        value={props.feature}
      />
    )}
    <LocalisedText verbatim={props.host} typography="smallDescription" marginTop={10} />
  </ScreenContainer>
)

const styles = StyleSheet.create({ content: { padding: rem(30) } })
