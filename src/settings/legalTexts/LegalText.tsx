import { useEffect } from 'react'
import { ScrollView } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { getContentRequest } from '../../content/pages/requests'
import { getContentPage } from '../../content/pages/selectors'
import { Spinner } from '../../ui/screen/Spinner'
import { LocalisedText } from '../../ui/text/LocalisedText'
import { vrem } from '../../ui/theme/units'
import { legalTexts } from './legalTexts'
import type { LegalTextName } from './legalTexts'

/** One of the texts that a user agrees to, as the backend has it now. */
export function LegalText({ name }: { name: LegalTextName }) {
  const page = useSelector(getContentPage(legalTexts[name]))
  const dispatch = useDispatch()

  useEffect(() => {
    dispatch(getContentRequest({ contentLink: legalTexts[name] }))
  }, [dispatch, name])

  if (!page) return <Spinner />
  return (
    <ScrollView contentContainerStyle={{ paddingVertical: vrem(20) }}>
      <LocalisedText verbatim={page.header} typography="h1" role="heading" />
      <LocalisedText verbatim={page.body} typography="smallDescription" marginTop={vrem(12)} />
    </ScrollView>
  )
}
