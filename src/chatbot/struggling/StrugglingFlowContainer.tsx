import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { ScriptedChat } from '../script/ScriptedChat'
import { MoreOnAvoidance } from './MoreOnAvoidance'
import { AvoidancePicture } from './pictures/AvoidancePicture'
import { strugglingFlowScheme } from './strugglingFlowScheme'
import { StressTips } from './tips/StressTips'

const extras = {
  stressTips: StressTips,
  moreOnAvoidance: MoreOnAvoidance,
  avoidancePicture: AvoidancePicture,
}

export function StrugglingFlowContainer() {
  useScreenTracking('StrugglingFlow')
  return <ScriptedChat script={strugglingFlowScheme} extras={extras} />
}
