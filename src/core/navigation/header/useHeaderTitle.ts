import { useNavigation } from '@react-navigation/core'
import { useLayoutEffect } from 'react'

import { useStackScreenOptions } from './useStackScreenOptions'

/** For a screen whose title its navigator cannot know. */
export function useHeaderTitle(title: string) {
  const navigation = useNavigation()
  const { headerTitle } = useStackScreenOptions({ title })
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerTitle })
  }, [headerTitle, navigation, title])
}
