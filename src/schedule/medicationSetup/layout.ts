import { rem } from '@/ui/theme/units'

export const medicationScreenSidePadding = rem(36)
