import { useSelector } from 'react-redux'

import { ChatText } from '../components/ChatText'
import { getPatientsNumber } from '../selectors'

/** The sentence is left out until there is a number to tell. */
export function PeopleHelped() {
  const patientsNumber = useSelector(getPatientsNumber)
  if (!patientsNumber) return null
  return (
    <ChatText
      translationKey="app.chats.medicationGreeting.description_html"
      options={{ patientsNumber, count: patientsNumber }}
    />
  )
}
