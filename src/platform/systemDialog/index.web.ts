import type { AskInSystemDialog } from './types'

export const askInSystemDialog: AskInSystemDialog = async ({ title, message }) =>
  window.confirm(`${title}\n${message}`)
