import { getUserDetailsRequest } from '@/accounts/user/requests'
import { onEvery, onLeading } from '@/core/effects/listeners'
import { put, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { logUserOut } from '@/core/signIn/actions'
import { setCurrentChatBotFlow } from './actions'
import { strugglingNoticeLeft } from './offers/actions'
import { offerStrugglingChat } from './offers/effects'
import { getNewReleasesChatBotDataRequest } from './requests'
import { setChatBot } from './saved/actions'

function* reopenChat({ payload: flow }: ActionOf<typeof setChatBot>): Steps {
  yield* put(setCurrentChatBotFlow(flow))
  globalNavigate(Route.ChatBot)
}

/** The details arrive again and again; this waits them out until the user signs out. */
function* askForNewsOnce(): Steps {
  yield* put(getNewReleasesChatBotDataRequest(IN_BACKGROUND))
  yield* takeFirst(logUserOut)
}

export function* chatBotSaga(): Steps {
  yield* onEvery(setChatBot, reopenChat)
  yield* onEvery(strugglingNoticeLeft, offerStrugglingChat)
  yield* onLeading(getUserDetailsRequest.succeeded, askForNewsOnce)
}
