import Plus from 'lucide-react-native/icons/plus'
import { useState } from 'react'

import { CancelButton } from '../buttons/CancelButton'
import { OutlineButton } from '../buttons/OutlineButton'
import { PrimaryButton } from '../buttons/PrimaryButton'
import { SecondaryButton } from '../buttons/SecondaryButton'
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
      <SecondaryButton title="app.general.skip" onPress={count} />
      <SecondaryButton title="app.general.return" onPress={count} isActive={false} />
      <CancelButton onPress={count} />
      <LocalisedText verbatim={`Pressed ${presses} times`} marginTop={24} textAlign="center" />
    </>
  )
}
