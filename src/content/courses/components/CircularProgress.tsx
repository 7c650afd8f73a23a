import Svg, { Circle } from 'react-native-svg'

import { appColors } from '@/ui/theme/colors'

const SIZE = 44
const STROKE_WIDTH = 2
const CENTRE = SIZE / 2
const RADIUS = (SIZE - STROKE_WIDTH) / 2
const CIRCUMFERENCE = 2 * Math.PI * RADIUS

/** An arc that runs clockwise from twelve o'clock. */
export const CircularProgress = ({ percentage }: { percentage: number }) => (
  <Svg height={SIZE} width={SIZE}>
    <Circle
      cx={CENTRE}
      cy={CENTRE}
      fill="none"
      r={RADIUS}
      stroke={appColors.primary_white}
      strokeDasharray={[CIRCUMFERENCE, CIRCUMFERENCE]}
      strokeDashoffset={(CIRCUMFERENCE * (100 - percentage)) / 100}
      strokeLinecap="round"
      strokeWidth={STROKE_WIDTH}
      transform={`rotate(-90 ${CENTRE} ${CENTRE})`}
    />
  </Svg>
)
