import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { ScriptedChat } from '../script/ScriptedChat'
import { fatigueFlowScheme } from './fatigueFlowScheme'
import { FatigueManaging } from './FatigueManaging'

export function FatigueFlowContainer() {
  useScreenTracking('FatigueFlow')
  return <ScriptedChat script={fatigueFlowScheme} extras={{ managingCard: FatigueManaging }} />
}
