/*
 * Maps the name of each section to a loader for its component. A module is required only when its
 * loader is called, so choosing one section does not run the others. The keys double as the list
 * of names that Showcase prints.
 */
import type { ComponentType } from 'react'

/** The pages of the showcase, each with the controls of one kind in all their states. */
export const sections: Record<string, () => ComponentType> = {
  // The paths are literals because the bundler has to find them without running the code. What
  // require returns is not checked against the export's name: a misspelt one gives undefined, and
  // Showcase would then list the names as if the key were unknown.
  buttons: () => require('./ButtonsSection').ButtonsSection,
  cards: () => require('./CardsSection').CardsSection,
  checkBoxes: () => require('./CheckBoxesSection').CheckBoxesSection,
  datePickers: () => require('./DatePickersSection').DatePickersSection,
  dropdowns: () => require('./DropdownsSection').DropdownsSection,
  markdown: () => require('./MarkdownSection').MarkdownSection,
  modals: () => require('./ModalsSection').ModalsSection,
  numberPickers: () => require('./NumberPickersSection').NumberPickersSection,
  pickerList: () => require('./PickerListSection').PickerListSection,
  pickerWheel: () => require('./PickerWheelSection').PickerWheelSection,
  pictures: () => require('./PicturesSection').PicturesSection,
  textInputs: () => require('./TextInputsSection').TextInputsSection,
  screenParts: () => require('./ScreenPartsSection').ScreenPartsSection,
  scrollControls: () => require('./ScrollControlsSection').ScrollControlsSection,
  sheets: () => require('./SheetsSection').SheetsSection,
  switches: () => require('./SwitchesSection').SwitchesSection,
  texts: () => require('./TextsSection').TextsSection,
  slider: () => require('./SliderSection').SliderSection,
}
