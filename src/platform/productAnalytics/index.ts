import { lateService } from '../lateService'
import type { ProductAnalytics } from './types'

const { standIn } = lateService<ProductAnalytics>(['identify', 'capture'])

export const posthog = standIn
