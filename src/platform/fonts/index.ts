import { loadAsync } from 'expo-font'

import { faces } from './faces'

/** Resolves when texts can be drawn in the app's faces. */
export const loadFonts = () => loadAsync(faces)
