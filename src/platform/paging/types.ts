import type { VirtualizedListProps } from 'react-native'

/** The properties by which a list asks for its next page. */
export type AskingForMore = (
  ask: () => void,
) => Pick<
  VirtualizedListProps<unknown>,
  'onMomentumScrollBegin' | 'onEndReached' | 'onEndReachedThreshold'
>
