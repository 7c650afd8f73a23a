import { lateService } from '../lateService'
import type { EventAnalytics } from './types'

const { standIn } = lateService<EventAnalytics>([
  'trackWithProperties',
  'timeEvent',
  'identify',
  'set',
  'reset',
])

export const MixpanelTracker = standIn
