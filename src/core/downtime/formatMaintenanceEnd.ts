import dayjs from 'dayjs'

/** "Tue 5 Mar, 14:30"; false when the text is no date. */
export function formatMaintenanceEnd(text: string) {
  const end = dayjs(text)
  return end.isValid() && end.format('ddd D MMM, HH:mm')
}
