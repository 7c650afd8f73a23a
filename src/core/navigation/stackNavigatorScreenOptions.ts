/** The defaults of every stack; a screen shows its header through `useStackScreenOptions`. */
export const stackNavigatorScreenOptions = {
  headerTitleAlign: 'center',
  headerShown: false,
} as const
