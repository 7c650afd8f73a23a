import type { PropsWithChildren } from 'react'
import Animated, { FadeInRight } from 'react-native-reanimated'

/** Fields that an earlier answer brings into view. */
export const FollowUp = ({ when, children }: PropsWithChildren<{ when: boolean }>) =>
  when && <Animated.View entering={FadeInRight}>{children}</Animated.View>
