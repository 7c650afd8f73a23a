import { FormButtons } from '@/ui/form/FormButtons'

type Props = { canSave: boolean; onSave: () => void; onClose: () => void; saveTestID?: string }

/** The end of a page whose changes count only once they are saved. */
export const SaveAndClose = ({ canSave, onSave, onClose, saveTestID }: Props) => (
  <FormButtons
    button={{ title: 'app.general.save', isActive: canSave, onPress: onSave, testID: saveTestID }}
    cancel={{ label: 'app.general.close', onPress: onClose }}
  />
)
