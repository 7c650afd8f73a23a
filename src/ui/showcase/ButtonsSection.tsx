import Plus from 'lucide-react-native/icons/plus'
import Trash from 'lucide-react-native/icons/trash-2'
import { useState } from 'react'
import { View } from 'react-native'

import { ButtonRow } from '../buttons/ButtonRow'
import { CancelButton } from '../buttons/CancelButton'
import { ChevronLink } from '../buttons/ChevronLink'
import { CloseButton } from '../buttons/CloseButton'
import { IconButton } from '../buttons/IconButton'
import { OutlineButton } from '../buttons/OutlineButton'
import { PrimaryButton } from '../buttons/PrimaryButton'
import { RoundButton } from '../buttons/RoundButton'
import { cardFrame } from '../cards/cardFrame'
import { FoldedFields } from '../form/FoldedFields'
import { FormButtons } from '../form/FormButtons'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'

export function ButtonsSection() {
  const [presses, setPresses] = useState(0)
  const count = () => setPresses((current) => current + 1)

  return (
    <>
      <PrimaryButton title="app.general.continue" onPress={count} />
      <PrimaryButton title="app.general.save" onPress={count} isActive={false} />
      <PrimaryButton
        title="app.general.submit"
        onPress={count}
        isActive={false}
        disableWhenInactive={false}
      />
      <PrimaryButton title="app.general.send" onPress={count} isLoading />
      <PrimaryButton
        verbatimTitle="Add another medication or a supplement"
        onPress={count}
        leftTitleAccessory={<Plus color={appColors.primary_white} />}
      />
      <OutlineButton title="app.general.back" onPress={count} />
      <OutlineButton title="app.general.next" onPress={count} isActive={false} />
      <CancelButton onPress={count} />
      <ButtonRow
        back={{ title: 'app.general.previous', onPress: count }}
        forward={{ title: 'app.general.done', onPress: count }}
      />
      <View style={cardFrame.row}>
        <IconButton Icon={Trash} label="Delete" onPress={count} />
        <CloseButton onPress={count} />
        <RoundButton Icon={Plus} label="app.general.add" onPress={count} />
        <ChevronLink direction="forward" title="app.mycare.manageCare.seeAll" onPress={count} />
      </View>
      <FoldedFields title="app.mycare.addAppointment.addDetails">
        <FormButtons
          button={{ title: 'app.general.confirm', onPress: count }}
          cancel={{ onPress: count }}
        />
      </FoldedFields>
      <LocalisedText verbatim={`Pressed ${presses} times`} marginTop={24} textAlign="center" />
    </>
  )
}
