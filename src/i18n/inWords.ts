import { I18n } from './I18n'

/** "Monday, Wednesday and Friday" */
export function inWords(items: string[]) {
  const last = items.at(-1) ?? ''
  const others = items.slice(0, -1).join(', ')
  return others ? `${others} ${I18n.t('app.general.and')} ${last}` : last
}
