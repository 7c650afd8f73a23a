import Svg, { Circle, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { satisfactionGrade } from '../theme/gradeColors'

export type SatisfactionGrade = keyof typeof satisfactionGrade

const mouths: Record<SatisfactionGrade, string> = {
  1: 'M11 24C13.5 18.5 20.5 18.5 23 24',
  2: 'M11.5 23C14 20.5 20 20.5 22.5 23',
  3: 'M11.5 22H22.5',
  4: 'M11.5 21C14 24 20 24 22.5 21',
  5: 'M10.5 20C11.5 27 22.5 27 23.5 20Z',
}

type Props = { grade: SatisfactionGrade; size: number; isChosen: boolean }

/** A face from sad to glad, in colour once it is chosen. */
export const SatisfactionFace = ({ grade, size, isChosen }: Props) => (
  <Svg aria-hidden height={size} viewBox="0 0 34 34" width={size}>
    <Circle
      cx={17}
      cy={17}
      r={15.5}
      fill={isChosen ? satisfactionGrade[grade] : 'transparent'}
      stroke={appColors.primary_blue}
      strokeWidth={1.8}
    />
    <Circle cx={11.8} cy={13.5} r={1.9} fill={appColors.primary_blue} />
    <Circle cx={22.2} cy={13.5} r={1.9} fill={appColors.primary_blue} />
    <Path
      d={mouths[grade]}
      fill={grade === 5 ? appColors.primary_blue : 'none'}
      stroke={appColors.primary_blue}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={1.8}
    />
  </Svg>
)
