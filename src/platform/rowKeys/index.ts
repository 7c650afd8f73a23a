import type { RowKeys } from './types'

/** The phones lead screen readers and keyboards through a row by themselves. */
export const rowKeys: RowKeys = {
  ofRow: () => ({}),
  ofButton: () => ({}),
  focus: () => {},
}
