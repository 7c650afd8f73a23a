import { useEffect, useEffectEvent, useState } from 'react'
import type { PropsWithChildren } from 'react'

import { animateNextLayout } from '@/ui/animation/animateNextLayout'

type Props = PropsWithChildren<{
  submitCount: number
  isValid: boolean
  onSubmissionError: () => void
}>

/** Shows its content while a form that the user has tried to save is not valid. */
export function ErrorSubmissionEffect({
  submitCount,
  isValid,
  onSubmissionError,
  children,
}: Props) {
  const [isShown, setIsShown] = useState(false)
  const reportError = useEffectEvent(onSubmissionError)

  useEffect(() => {
    if (submitCount === 0) return
    animateNextLayout('CustomSpringLayoutY')
    setIsShown(!isValid)
    if (!isValid) reportError()
  }, [isValid, submitCount])

  return isShown && children
}
