import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'

import type { PageFrameProps } from './types'

const BRIDGE = `<script>
  ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') }
  addEventListener('message', (event) => event.source === parent && receive(event.data))
</script>`

export function PageFrame({ ref, name, html, onMessage }: PageFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  useImperativeHandle(ref, () => ({
    send: (text) => frame.current?.contentWindow?.postMessage(text, '*'),
  }))

  const hear = useEffectEvent((event: MessageEvent) => {
    if (event.source === frame.current?.contentWindow) onMessage(event.data)
  })
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event)
    window.addEventListener('message', listener)
    return () => window.removeEventListener('message', listener)
  }, [])

  return (
    <iframe
      ref={frame}
      allow="autoplay; fullscreen"
      sandbox="allow-scripts"
      srcDoc={`${BRIDGE}${html}`}
      style={{ border: 0, width: '100%', height: '100%' }}
      title={name}
    />
  )
}
