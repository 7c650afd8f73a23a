/** A text field in a sheet, which the sheet keeps above the phone's keyboard. */
export { BottomSheetTextInput as SheetTextInput } from '@gorhom/bottom-sheet'
