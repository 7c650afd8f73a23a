import { Provider } from 'react-redux'
import { create } from 'react-test-renderer'
import type { Store } from 'redux'

import type { ScreenProps } from '@/core/navigation/types'
import { useCustomQuestionnaire } from '@/questionnaires/custom/useCustomQuestionnaire'

// Spares the warning that the renderer is old.
Object.assign(globalThis, { IS_REACT_NATIVE_TEST_ENVIRONMENT: true })

type Screen = ScreenProps<'QuestionnaireCustomForm'>
export type Questions = NonNullable<ReturnType<typeof useCustomQuestionnaire>>

/** The form of a questionnaire as it is in use, without its looks. */
export function mountQuestions(store: Store, questionIndex: number) {
  const screen = { navigation: { isFocused: () => true }, route: { params: { questionIndex } } }
  const form: { shown?: Questions } = {}
  function Form() {
    form.shown = useCustomQuestionnaire(screen as Screen)
    return null
  }
  create(
    <Provider store={store}>
      <Form />
    </Provider>,
  )
  return form
}
