import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { useState } from 'react'
import { useDispatch } from 'react-redux'

import { createInfoAction } from '@/core/errors/actions'
import { POPUP_TYPES } from '@/core/errors/popupTypes'
import { CancelButton } from '../buttons/CancelButton'
import { PrimaryButton } from '../buttons/PrimaryButton'
import { CustomTextInput } from '../inputs/CustomTextInput'
import { ConfirmModal } from '../modal/ConfirmModal'
import { CustomModal } from '../modal/CustomModal'
import { MessageModal } from '../modal/MessageModal'
import { ModalBody } from '../modal/ModalBody'
import { useModal } from '../modal/useModal'
import { BellPicture } from '../pictures/BellPicture'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { ShowToast } from '../toast/showToast'

const failure = {
  type: 'SHOWCASE_FAILED',
  status: 500,
  message: 'The backend could not be reached',
}

export function ModalsSection() {
  const [open, setOpen] = useState('')
  const [report, setReport] = useState('')
  const dispatch = useDispatch()
  const question = useModal()
  const message = useModal()
  const longText = useModal()
  const close = () => setOpen('')
  const fail = () => dispatch(failure)

  return (
    <>
      <PrimaryButton verbatimTitle="Ask a question" onPress={() => setOpen('question')} />
      <PrimaryButton verbatimTitle="Ask for a long text" onPress={() => setOpen('form')} />
      <PrimaryButton verbatimTitle="Ask before deleting" onPress={question.open} />
      <PrimaryButton verbatimTitle="Tell something" onPress={message.open} />
      <PrimaryButton verbatimTitle="Tell much" onPress={longText.open} />
      <PrimaryButton verbatimTitle="Fail" onPress={fail} />
      <PrimaryButton
        verbatimTitle="Inform"
        onPress={() => dispatch(createInfoAction('app.general.errors.required'))}
      />
      <PrimaryButton
        verbatimTitle="Succeed"
        onPress={() => ShowToast(POPUP_TYPES.SUCCESS_CUSTOM, 'Your password was changed')}
      />
      <LocalisedText verbatim={report} textAlign="center" marginTop={24} />

      <CustomModal
        isModalVisible={open === 'question'}
        onClosePress={() => setReport('Closed without an answer')}
        onModalHide={() => setReport((last) => `${last}, and gone`)}
        setIsModalVisible={close}
        testID="question"
        withCloseButton
      >
        <ModalBody>
          <LocalisedText
            verbatim="Delete this log?"
            typography="h1"
            role="heading"
            textAlign="center"
          />
        </ModalBody>
        <PrimaryButton title="app.general.confirm" onPress={fail} />
        <CancelButton
          onPress={() => {
            fail()
            close()
          }}
        />
      </CustomModal>

      <ConfirmModal
        {...question.frame}
        title="app.mycare.deleteMedicationModal.title"
        description="app.mycare.deleteMedicationModal.description_html"
        options={{ name: 'Paracetamol' }}
        confirmText="app.mycare.deleteMedicationModal.delete"
        onConfirm={() => question.closeThen(() => setReport('Deleted'))}
      />

      <CustomModal {...longText.frame}>
        <ModalBody>
          <LocalisedText typography="description" verbatim={'There is more below. '.repeat(80)} />
        </ModalBody>
      </CustomModal>

      <MessageModal
        {...message.frame}
        Picture={BellPicture}
        title="app.common.pushNotificationsPermission.title"
        paragraphs={['app.common.pushNotificationsPermission.subtitle']}
        button={{ title: 'app.general.allow', onPress: message.close }}
        link={{ title: 'app.general.skip', onPress: message.close }}
      />

      <CustomModal
        closeOnBackdropPress={false}
        isLarge
        isModalVisible={open === 'form'}
        leftButtonContent={<ChevronLeft color={appColors.primary_blue} size={28} />}
        onLeftButtonPress={close}
        shouldAvoidKeyboard
        showLeftButton
        testID="form"
      >
        <ModalBody>
          <LocalisedText
            typography="description"
            verbatim={'Tell us what happened, and when. '.repeat(20)}
          />
          <CustomTextInput inputName="app.login.signIn.email.name" />
        </ModalBody>
        <PrimaryButton title="app.general.send" onPress={close} />
      </CustomModal>
    </>
  )
}
