import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { setCurrentLocale, setShouldUseSystemLocale } from '@/i18n/actions'
import { I18n } from '@/i18n/I18n'
import { processLocaleCode } from '@/i18n/locales'
import { getCurrentLocale, getShouldUseSystemLocale } from '@/i18n/selectors'
import { getLanguageTags } from '@/platform/device'
import { LanguagePreferences } from './LanguagePreferences'

export function LanguagePreferencesContainer() {
  const [openingLanguage] = useState(useSelector(getCurrentLocale))
  const [language, setLanguage] = useState(openingLanguage)
  const [followsPhone, setFollowsPhone] = useState(useSelector(getShouldUseSystemLocale))
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()

  const followPhone = (isOn: boolean) => {
    setFollowsPhone(isOn)
    if (isOn) setLanguage(processLocaleCode(getLanguageTags()[0] ?? ''))
  }
  const save = () => {
    if (!language) return
    I18n.setLocale(language)
    dispatch(setShouldUseSystemLocale(followsPhone))
    dispatch(setCurrentLocale(language))
    trackEvent('selectedLanguagePreference', { language_ID: language })
    globalGoBack()
  }
  return (
    <LanguagePreferences
      canSave={language !== openingLanguage}
      followPhone={{ isOn: followsPhone, onToggle: followPhone }}
      language={language}
      onClose={globalGoBack}
      onSave={save}
      onSelect={setLanguage}
    />
  )
}
