import { useEffect, useState } from 'react'
import { useSelector, useStore } from 'react-redux'

import { getIsAuthenticated } from '@/accounts/user/selectors'
import type { WithUser } from '@/accounts/user/types'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { useStepShield } from '@/ui/touch/useStepShield'
import { ChatScroll, ChatTurn } from '../components/ChatScroll'
import { readChatBotMessageRequest } from '../requests'
import { getNewReleasesMessagesGroups } from '../selectors'
import { NewReleasesSingleMessage } from './NewReleasesSingleMessage'
import type { MessageGroups } from './types'

/** What is on show counts as read when more is revealed, or the chat is left. */
function useReadMarks(shownGroups: MessageGroups) {
  const { dispatch, getState } = useStore<WithUser>()
  useEffect(
    () => () => {
      // A sign-out closes the chat too, and leaves nobody to mark it for.
      if (!getIsAuthenticated(getState())) return
      for (const { id } of shownGroups.flat())
        dispatch(readChatBotMessageRequest({ id, ...IN_BACKGROUND }))
    },
    [dispatch, getState, shownGroups],
  )
}

/** The news of a release, a group of messages at a time. */
export function NewReleasesFlowContainer() {
  useScreenTracking('NewReleasesFlow')
  const groups = useSelector(getNewReleasesMessagesGroups)
  const [shownGroups, setShownGroups] = useState(groups.slice(0, 1))
  useReadMarks(shownGroups)
  useStepShield(shownGroups)

  const currentStep = shownGroups.length - 1
  const revealNextGroup = () => setShownGroups([...shownGroups, groups[currentStep + 1] ?? []])

  return (
    <ChatScroll>
      {shownGroups.map((group, number) => (
        <ChatTurn key={number}>
          {group.map((message) => (
            <NewReleasesSingleMessage
              key={message.order}
              item={message}
              currentStep={currentStep}
              onOptionPress={revealNextGroup}
            />
          ))}
        </ChatTurn>
      ))}
    </ChatScroll>
  )
}
