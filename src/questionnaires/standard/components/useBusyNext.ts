import { useUnderWay } from '@/core/requests/useUnderWay'
import type { StepProps } from '../types'

/** What the footer takes, so that it waits from a press of Next until that press is dealt with. */
export function useBusyNext(onNextPress: StepProps['onNextPress']) {
  const [isLoading, begin] = useUnderWay()
  return { isLoading, onNextPress: () => onNextPress(begin().onEnd) }
}
