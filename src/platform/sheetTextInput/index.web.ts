// The sheet's own field throws in a browser when it loses the focus.
export { TextInput as SheetTextInput } from 'react-native'
