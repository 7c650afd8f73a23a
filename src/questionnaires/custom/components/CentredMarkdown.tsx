import { View } from 'react-native'
import type { ViewProps } from 'react-native'

import { Markdown } from '@/ui/markdown/Markdown'
import { markdownStyles } from '@/ui/markdown/markdownStyles'

const centred = { body: { ...markdownStyles.body, textAlign: 'center' } } as const

export const CentredMarkdown = ({ text, ...frame }: ViewProps & { text: string }) => (
  <View {...frame}>
    <Markdown markdownBody={text} styles={centred} />
  </View>
)
