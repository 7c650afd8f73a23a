import { entireScreenHeight } from '@/ui/theme/units'

export const HEADER_IMAGE_HEIGHT = entireScreenHeight / 3
