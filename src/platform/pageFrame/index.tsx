import { useImperativeHandle, useRef } from 'react'
import { WebView } from 'react-native-webview'

import type { PageFrameProps } from './types'

export function PageFrame({
  ref,
  name,
  html,
  onMessage,
  onError,
  androidLayerType,
}: PageFrameProps) {
  const view = useRef<WebView>(null)
  useImperativeHandle(ref, () => ({
    send: (text) => view.current?.injectJavaScript(`receive(${JSON.stringify(text)}); true`),
  }))

  return (
    <WebView
      ref={view}
      accessibilityLabel={name}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      androidLayerType={androidLayerType}
      bounces={false}
      // A press on the app's own controls is none on the page, which then could not play.
      mediaPlaybackRequiresUserAction={false}
      onError={({ nativeEvent }) => onError(nativeEvent)}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      originWhitelist={['*']}
      scrollEnabled={false}
      source={{ html }}
    />
  )
}
