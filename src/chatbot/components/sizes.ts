import { entireScreenWidth } from '@/ui/theme/units'

/** The space at the sides of a conversation. What runs to the screen's edges takes it back. */
export const chatSidePadding = 0.07 * entireScreenWidth
