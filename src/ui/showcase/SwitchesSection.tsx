/*
 * Shows switches that share one boolean. The disabled one is given its opposite, so it starts on,
 * and toggling either of the others changes all of them.
 */
import { useState } from 'react'

import { Switch } from '../inputs/Switch'
import { LocalisedText } from '../text/LocalisedText'

export function SwitchesSection() {
  const [isOn, setIsOn] = useState(false)
  return (
    <>
      <Switch isOn={isOn} onToggle={setIsOn}>
        <LocalisedText verbatim="Remind me" />
      </Switch>
      <Switch isOn={!isOn} onToggle={setIsOn} disabled>
        <LocalisedText verbatim="Takes no press" />
      </Switch>
      <Switch isOn={isOn} onToggle={setIsOn} accessibilityLabel="Without a text" />
    </>
  )
}
