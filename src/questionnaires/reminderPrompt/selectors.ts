import type { WithModalPrompt } from './types'

export const getQuestionnairePushNotificationModalStartDay = ({ modalPrompt }: WithModalPrompt) =>
  modalPrompt.pushNotificationModal.startDay
export const getQuestionnairePushNotificationModalLastShownDate = ({
  modalPrompt,
}: WithModalPrompt) => modalPrompt.pushNotificationModal.lastShownDate
