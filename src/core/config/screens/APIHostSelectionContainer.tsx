import { useState } from 'react'

import { getApiFeatureHost, getApiHost, getApiHostType } from '../apiHost'
import type { ApiHostType } from '../apiHost'
import { chooseApiHost, chooseFeatureHost } from '../chosenApiHost'
import { APIHostSelection } from './APIHostSelection'

export function APIHostSelectionContainer() {
  const [type, setType] = useState(getApiHostType)
  const [feature, setFeature] = useState(() => getApiFeatureHost() ?? '')

  const chooseType = (chosen: ApiHostType) => {
    chooseApiHost(chosen)
    setType(chosen)
  }
  const changeFeature = (name: string) => {
    chooseFeatureHost(name)
    setFeature(name)
  }
  return (
    <APIHostSelection
      type={type}
      feature={feature}
      host={getApiHost()}
      onChooseType={chooseType}
      onChangeFeature={changeFeature}
    />
  )
}
