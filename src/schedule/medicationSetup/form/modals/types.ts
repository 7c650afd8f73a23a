/** A question about a medication, which the screen that asks it shows and hides. */
export type MedicationQuestionProps = {
  isModalVisible: boolean
  setIsModalVisible: (isVisible: boolean) => void
  medicationName: string
  onModalHide?: () => void
}
