import { rem } from '@/ui/theme/units'

/** Where the add button floats, and where the menu that it opens has its close button. */
export const buttonCorner = { right: rem(38), bottom: rem(20) }
