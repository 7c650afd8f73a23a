import type { WithDownTime } from './types'

export const getDownTime = ({ downTime }: WithDownTime) => downTime
