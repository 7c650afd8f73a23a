import { useNavigation } from '@react-navigation/core'
import { useLayoutEffect } from 'react'

import type { HeaderTitle } from './HeaderTitleContainer'
import { useStackScreenOptions } from './useStackScreenOptions'

/** For a screen whose title its navigator cannot know. */
export function useHeaderTitle(heading: HeaderTitle) {
  const navigation = useNavigation()
  const { title, headerTitle } = useStackScreenOptions(heading)
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerTitle })
  }, [headerTitle, navigation, title])
}
