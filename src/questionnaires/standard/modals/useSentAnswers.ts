import { useState } from 'react'
import { useDispatch } from 'react-redux'

import { sendAnswers } from '../../actions'
import type { AnswerLog } from '../../types'

type Post = { log: AnswerLog; status: 'onItsWay' | 'accepted' | 'failed' }

/** Posts answers without holding the user up, and remembers which steps' answers have failed. */
export function useSentAnswers() {
  const dispatch = useDispatch()
  const [posts, setPosts] = useState<Record<number, Post>>({})

  function send(step: number, log: AnswerLog) {
    // After a failure the user passes again through questions whose answers did arrive.
    const earlier = posts[step]
    if (earlier?.status !== 'failed' && earlier?.log.data.value === log.data.value) return

    const onEnd = (isStored: boolean) => {
      const status = isStored ? 'accepted' : 'failed'
      setPosts((all) => (all[step].log === log ? { ...all, [step]: { log, status } } : all))
    }
    setPosts((all) => ({ ...all, [step]: { log, status: 'onItsWay' } }))
    dispatch(sendAnswers({ answersList: [log], onEnd }))
  }

  const steps = Object.keys(posts).map(Number)
  return {
    send,
    failedSteps: steps.filter((step) => posts[step].status === 'failed'),
    areAllAccepted: steps.every((step) => posts[step].status === 'accepted'),
  }
}
