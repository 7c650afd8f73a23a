import { Keyboard } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { setModal } from '@/core/modals/actions'
import type { ScreenProps } from '@/core/navigation/types'
import { setContactUsText } from '../actions'
import { submitContactUsRequest } from '../requests'
import { getContactUsText, getIsContactUsSending } from '../selectors'
import { ContactUs } from './ContactUs'

export function ContactUsContainer({ navigation }: ScreenProps<'ContactUs'>) {
  useScreenTracking()
  const text = useSelector(getContactUsText)
  const isSending = useSelector(getIsContactUsSending)
  const dispatch = useDispatch()

  const send = () => {
    dispatch(submitContactUsRequest({ text }))
    Keyboard.dismiss()
  }
  const cancel = () => (text ? dispatch(setModal('CONTACT_US_CANCEL_MODAL')) : navigation.goBack())

  return (
    <ContactUs
      isSending={isSending}
      onCancel={cancel}
      onChangeText={(typed) => dispatch(setContactUsText(typed))}
      onSend={send}
      text={text}
    />
  )
}
