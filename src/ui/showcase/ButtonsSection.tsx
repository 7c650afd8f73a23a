import { useState } from 'react'

import { PrimaryButton } from '../buttons/PrimaryButton'
import { LocalisedText } from '../text/LocalisedText'

export function ButtonsSection() {
  const [presses, setPresses] = useState(0)
  const count = () => setPresses((current) => current + 1)

  return (
    <>
      <PrimaryButton title="app.general.continue" onPress={count} />
      <PrimaryButton title="app.general.save" onPress={count} isActive={false} />
      <PrimaryButton title="app.general.send" onPress={count} isLoading testID="loadingButton" />
      <LocalisedText verbatim={`Pressed ${presses} times`} marginTop={24} textAlign="center" />
    </>
  )
}
