import { offerFatigueChat } from '@/chatbot/offers/effects'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { failedAsGone } from '@/core/requests/endOfDeletion'
import { createChangesInTurn } from '@/core/requests/recordChangeEffects'
import { sendAndWait } from '@/core/requests/sendAndWait'
import type { LogTime } from '@/core/time/logTime'
import { symptomChange } from '../symptoms/entry/symptomChange'
import { isDangerousGrade } from '../symptoms/grades/grades'
import { saveSymptom, saveSymptomChange, setLastLoggedSymptom } from './actions'
import { getFavouriteSymptomsIds, getProgramPrioritySymptomsIds } from './catalogueSelectors'
import { followForm, reloadDay } from './dayEffects'
import type { SymptomRecord } from './drafts'
import { getLastLoggedSymptom } from './promptSelectors'
import { editLogSymptomRequest, submitLogSymptomRequest } from './submitRequests'
import type { Grade, LogType, WatchedForm } from './types'
import { saveWatched } from './warningEffects'

const ALWAYS_A_PRIORITY = 'BALANCE_DIFFICULTIES'

const symptomSaved = [submitLogSymptomRequest.succeeded, editLogSymptomRequest.succeeded]
type SymptomSaved = ActionOf<(typeof symptomSaved)[number]>

const watched = (form: WatchedForm, symptom: Pick<LogType, 'levels'>, grade: Grade = 0) => ({
  form,
  entered: { grade },
  isDangerous: isDangerousGrade(symptom, grade),
})

function onSymptomEntered({ payload }: ActionOf<typeof saveSymptom>) {
  const form = payload.shouldNavigate === false ? 'logSymptomModal' : 'logSymptom'
  const saving = sendAndWait(submitLogSymptomRequest(payload))
  return saveWatched(watched(form, payload, payload.grade), saving)
}

function* report(eventName: string, { identifier = '' }: SymptomRecord): Steps {
  const priorities = yield* select(getProgramPrioritySymptomsIds)
  const favourites = yield* select(getFavouriteSymptomsIds)
  const isPriority = priorities.includes(identifier) || identifier === ALWAYS_A_PRIORITY
  yield* trackEvent(eventName, {
    'Symptom ID': identifier,
    PrioritisedByCareTeam: isPriority,
    PrioritisedByUser: !isPriority && favourites.includes(identifier),
  })
}

const secondOf = (time: LogTime) => Math.floor(Date.parse(time) / 1000)

/** The next day's check-in asks about the latest symptom, whichever was entered last. */
function* rememberIfLatest(symptom: SymptomRecord): Steps {
  const last = yield* select(getLastLoggedSymptom)
  if (last && secondOf(symptom.date) < secondOf(last.date)) return
  yield* put(setLastLoggedSymptom(symptom))
}

function* onSymptomLogged({ payload }: SymptomSaved): Steps {
  const { shouldNavigate = true, editMode, onEnd, ...symptom } = payload
  yield* report(editMode ? 'symptomEdited' : 'symptomLoggedSuccessfully', symptom)
  const forms = shouldNavigate ? [Route.SymptomInformation] : []
  yield* followForm(symptom.date, Route.LogSymptoms, ...forms)
  yield* rememberIfLatest(symptom)
  yield* offerFatigueChat(symptom)
}

function* leaveDeletedSymptom(): Steps {
  yield* reloadDay()
  if (globalIsAt(Route.SymptomInformation)) globalNavigate(Route.LogSymptoms)
}

export function* symptomLogSaga(): Steps {
  const saveInTurn = createChangesInTurn()
  yield* onEvery(saveSymptom, onSymptomEntered)
  yield* onEvery(saveSymptomChange, ({ payload: { draft, day } }) =>
    saveWatched(
      watched('logSymptom', draft, draft.data?.grade),
      saveInTurn(symptomChange(draft, day)),
    ),
  )
  yield* onEvery(symptomSaved, onSymptomLogged)
  yield* onEvery(failedAsGone(editLogSymptomRequest), leaveDeletedSymptom)
}
