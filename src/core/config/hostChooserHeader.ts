/** The header of the chooser, which several stacks have among their screens. */
export const hostChooserHeader = {
  title: 'app.settings.apiHost.screenHeader',
  presentation: 'formSheet',
  headerBackgroundColor: 'background_white',
} as const
