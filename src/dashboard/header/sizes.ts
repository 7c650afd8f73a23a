import { entireScreenHeight, rem } from '@/ui/theme/units'

export const HEADER_IMAGE_HEIGHT = entireScreenHeight / 3
/** The row of the title and the menu button. */
export const HEADER_SIZE = rem(52)
