import { useState } from 'react'

/**
 * A modal's question before a log is sent. Its first answer counts, and is handed on once the modal
 * has faded: iOS cannot present what follows a log while another modal is still leaving.
 */
export function useQuestion<Answer>(onAnswered: (answer: Answer) => void) {
  const [isVisible, setIsVisible] = useState(false)
  const [given, setGiven] = useState<{ answer: Answer }>()
  return {
    isVisible,
    ask: () => setIsVisible(true),
    answer: (answer: Answer) => {
      if (isVisible) setGiven({ answer })
      setIsVisible(false)
    },
    onHidden: () => given && onAnswered(given.answer),
  }
}
