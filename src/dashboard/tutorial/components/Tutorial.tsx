import type { StyleProp, ViewStyle } from 'react-native'
import { useSelector } from 'react-redux'

import type { TabRoute } from '@/core/navigation/tabs'
import { getShownTutorialStep } from '../selectors'
import type { TutorialStep } from '../steps'
import { CoachMarkContainer } from './CoachMarkContainer'

type Props = {
  host: TutorialStep['host'] | TabRoute
  /** The host is a tab, and the open one. */
  isFocused?: boolean
  /** Where the explained element lies in the parent, if it does not fill it. */
  style?: StyleProp<ViewStyle>
}

/**
 * The coach mark of an element, while the tour stands at it. It goes before that element, not
 * around it: the element is a button, and the mark has buttons of its own.
 */
export function Tutorial({ host, ...mark }: Props) {
  const step = useSelector(getShownTutorialStep)
  return step?.host === host && <CoachMarkContainer step={step} {...mark} />
}
