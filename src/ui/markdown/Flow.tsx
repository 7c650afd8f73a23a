import type { MarkedToken } from 'marked'
import { StyleSheet, Text, View } from 'react-native'
import type { TextProps, TextStyle } from 'react-native'

import { MAX_FONT_SIZE_MULTIPLIER } from '../theme/fonts'
import { entireScreenWidth, rem } from '../theme/units'
import { VideoPlayer } from '../video/VideoPlayer'
import type { Drawing } from './drawing'
import { Picture } from './Picture'
import { splitAtMedia } from './segments'
import { Words } from './Words'

type Props = Pick<TextProps, 'role'> & {
  tokens: MarkedToken[]
  drawing: Drawing
  heading?: TextStyle
}

/** One block of words, with the pictures and films among them on lines of their own. */
export const Flow = ({ tokens, drawing, heading, role }: Props) =>
  splitAtMedia(tokens).map((segment, index) => {
    const { styles } = drawing
    switch (segment.kind) {
      case 'video':
        return (
          <View key={index} style={media.video} testID="VideoContainer">
            <VideoPlayer videoUrl={segment.url} androidLayerType="hardware" />
          </View>
        )
      case 'image':
        return <Picture key={index} {...segment} pressLink={drawing.pressLink} />
      case 'text': {
        const size = heading && { fontSize: heading.fontSize, lineHeight: heading.lineHeight }
        return (
          <Text
            key={index}
            maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
            role={role}
            style={[styles.body, styles.text, heading && [styles.heading, heading]]}
          >
            <Words tokens={segment.tokens} drawing={drawing} size={size} />
          </Text>
        )
      }
    }
  })

const media = StyleSheet.create({
  video: { width: entireScreenWidth - 2 * rem(30), maxWidth: '100%', alignSelf: 'center' },
})
