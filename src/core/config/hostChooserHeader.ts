/** The header of the chooser, which several stacks have among their screens. */
export const hostChooserHeader = {
  title: 'Choose API host',
  presentation: 'formSheet',
  headerBackgroundColor: 'background_white',
} as const
