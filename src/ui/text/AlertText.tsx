import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect } from 'react'

import { I18n } from '@/i18n/I18n'
import { announce } from '@/platform/screenReader'
import { useLatestCallback } from '../hooks/useLatestCallback'
import { LocalisedText } from './LocalisedText'
import type { LocalisedTextProps } from './LocalisedText'

/** Has a text read out as it appears and as it changes, unless its screen lies behind another. */
function useAnnouncement(text: string) {
  const screen = useContext(NavigationContext)
  const tell = useLatestCallback(() => {
    if (!screen || screen.isFocused()) announce(text)
  })
  useEffect(tell, [tell, text])
}

/** A text that comes by itself, such as an error, and is heard by those who don't see it. */
export function AlertText(props: LocalisedTextProps) {
  const { translationKey, verbatim, options } = props
  useAnnouncement(translationKey ? I18n.t(translationKey, options) : String(verbatim))
  return <LocalisedText {...props} role="alert" />
}
