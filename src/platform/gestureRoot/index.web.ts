// A browser's gestures need no root, and their library can come with the screens that use it.
export { View as GestureRoot } from 'react-native'
