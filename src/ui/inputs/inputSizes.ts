// In points: other fields that stand beside a text field line up with it by these.
export const defaultInputHeight = 52
export const defaultTopMargin = 24
export const inputNameHeight = 24
export const defaultVerticalInputContainerPadding = 10
