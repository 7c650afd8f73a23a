import { useUnderWay } from '@/core/requests/useUnderWay'
import type { StepProps } from '../types'

/** Keeps the footer busy from a press of Next until the answer is saved, or has failed. */
export function useBusyNext(onNextPress: StepProps['onNextPress']) {
  const [isLoading, begin] = useUnderWay()
  return { isLoading, onNextPress: () => onNextPress(begin().onEnd) }
}
