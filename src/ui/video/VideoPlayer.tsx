import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { crashReporting } from '@/platform/crashReporting'
import { PageFrame } from '@/platform/pageFrame'
import type { PageFrameProps, PageHandle } from '@/platform/pageFrame/types'
import { animateNextLayout } from '../animation/animateNextLayout'
import { appColors } from '../theme/colors'
import { vrem } from '../theme/units'
import { getThumbnailUrl } from './videoAddress'
import { VideoCover } from './VideoCover'
import { getAspectRatio, readVideoMessage } from './videoMessages'
import { makeVideoPage } from './videoPage'

type Props = {
  videoUrl: string
  thumbnailUrl?: string
  title?: string
  subtitle?: string
  /** Takes the shape of the video once that is known. */
  adjustHeightAutomatically?: boolean
  /** Pauses the video when it turns false. */
  allowPlaying?: boolean
  externalContainerStyles?: StyleProp<ViewStyle>
  androidLayerType?: PageFrameProps['androidLayerType']
}

/** A film under a cover with a play button; while it plays, its own controls are at hand. */
export function VideoPlayer({
  videoUrl,
  thumbnailUrl = getThumbnailUrl(videoUrl),
  title,
  subtitle,
  adjustHeightAutomatically = true,
  allowPlaying = true,
  externalContainerStyles,
  androidLayerType = 'none',
}: Props) {
  const page = useRef<PageHandle>(null)
  const [isPlaying, setIsPlaying] = useState(false)
  const [isCovered, setIsCovered] = useState(true)
  const [aspectRatio, setAspectRatio] = useState<number>()

  useEffect(() => {
    if (!allowPlaying) page.current?.send('pause')
  }, [allowPlaying])

  const hear = (text: string) => {
    const message = readVideoMessage(text)
    switch (message?.eventType) {
      case 'play':
        setIsPlaying(true)
        setIsCovered(false)
        break
      case 'pause':
        setIsPlaying(false)
        break
      case 'ended':
        setIsCovered(true)
        break
      case 'dimensions':
        if (adjustHeightAutomatically) animateNextLayout()
        setAspectRatio(getAspectRatio(message.data))
        break
      case 'error':
        report(message.data)
    }
  }
  const report = (problem: unknown) =>
    crashReporting.captureException(new Error('A video failed'), {
      level: 'error',
      tags: { url: videoUrl, problem: JSON.stringify(problem) },
    })

  const isShaped = adjustHeightAutomatically && aspectRatio !== undefined
  return (
    <View style={[styles.container, externalContainerStyles]}>
      {videoUrl !== '' && (
        <View style={[styles.page, isShaped ? { aspectRatio } : styles.stretched]}>
          <PageFrame
            ref={page}
            androidLayerType={androidLayerType}
            html={makeVideoPage(videoUrl)}
            name={I18n.t('app.common.videoPlayer.name')}
            onError={report}
            onMessage={hear}
          />
        </View>
      )}
      <VideoCover
        isShown={isCovered}
        isReady={aspectRatio !== undefined}
        onPress={() => page.current?.send(isPlaying ? 'pause' : 'play')}
        thumbnailUrl={thumbnailUrl}
        title={title}
        subtitle={subtitle}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  container: {
    width: '100%',
    minHeight: vrem(170),
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: appColors.background_black,
  },
  page: { width: '100%', backgroundColor: appColors.background_black },
  stretched: { flex: 1 },
})
