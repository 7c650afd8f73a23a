import { View } from 'react-native'

import { HelpPicture } from '@/ui/pictures/HelpPicture'
import { rem } from '@/ui/theme/units'
import { CentredMarkdown } from '../components/CentredMarkdown'
import { PagePicture } from '../components/PagePicture'
import { ScrollingPage } from '../components/ScrollingPage'
import { QuestionTitle } from './QuestionTitle'

type Props = { questionTitle: string; questionSubTitle?: string; body: string[]; imageUrl?: string }

function spaceBelow(place: number, blocks: number) {
  if (place === 0) return rem(30)
  return place < blocks - 1 ? rem(6) : 0
}

export const InfoText = ({ questionTitle, questionSubTitle, body, imageUrl }: Props) => (
  <ScrollingPage isCentred>
    <PagePicture imageUrl={imageUrl}>
      <HelpPicture size={rem(104)} />
    </PagePicture>
    <QuestionTitle title={questionTitle} />
    {!!questionSubTitle && <CentredMarkdown text={questionSubTitle} testID="QuestionSubTitle" />}
    <View>
      {body.map((text, place) => (
        <CentredMarkdown
          key={place}
          text={text}
          style={{ marginBottom: spaceBelow(place, body.length) }}
        />
      ))}
    </View>
  </ScrollingPage>
)
