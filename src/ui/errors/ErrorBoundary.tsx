import { Component } from 'react'
import type { PropsWithChildren, ReactNode } from 'react'

import { crashReporting } from '@/platform/crashReporting'

type Props = PropsWithChildren<{
  /** What stands in place of children that fail to render; `retry` draws them anew. */
  fallback: (retry: () => void) => ReactNode
  /** Called once the error is reported. */
  onError?: (retry: () => void) => void
}>

/** Keeps an error of its children from taking down what is around them, and reports it. */
export class ErrorBoundary extends Component<Props> {
  state = { hasError: false }

  static getDerivedStateFromError = () => ({ hasError: true })

  componentDidCatch(error: unknown) {
    crashReporting.captureException(error ?? new Error('Unknown error!'), {
      level: 'error',
      tags: { reactLifeCycle: 'true', handledByDev: 'true' },
    })
    this.props.onError?.(this.retry)
  }

  retry = () => this.setState({ hasError: false })

  render() {
    return this.state.hasError ? this.props.fallback(this.retry) : this.props.children
  }
}
