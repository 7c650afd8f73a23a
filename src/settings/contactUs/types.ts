export type ContactUsState = {
  /** The message that is typed and has not arrived yet. */
  text: string
  isSending: boolean
}

export type WithContactUs = { contactUs: ContactUsState }
