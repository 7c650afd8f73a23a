import { FormButtons } from '../form/FormButtons'

type Props = {
  canSave: boolean
  isSaving?: boolean
  onSave: () => void
  onClose: () => void
  saveTestID?: string
}

/** The end of a page whose changes count only once they are saved. */
export const SaveAndClose = ({ canSave, isSaving = false, ...props }: Props) => (
  <FormButtons
    button={{
      title: 'app.general.save',
      isActive: canSave && !isSaving,
      isLoading: isSaving,
      onPress: props.onSave,
      testID: props.saveTestID,
    }}
    cancel={{ label: 'app.general.close', onPress: props.onClose }}
  />
)
