type Question = { title: string; message: string; confirm: string; cancel: string }

/** Asks in the phone's own dialog, and tells whether the user agreed. */
export type AskInSystemDialog = (question: Question) => Promise<boolean>
