import { Circle, G, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'

/** The four cells of a code, across the lower part of a `Spot`. */
export const CodeCells = () => (
  <>
    <Rect x={14} y={70} width={92} height={30} rx={10} fill={appColors.background_white} />
    {[30, 50, 70, 90].map((x) => (
      <G key={x}>
        <Rect x={x - 8} y={76} width={16} height={18} rx={5} fill={appColors.secondary_purple} />
        <Circle cx={x} cy={85} r={3.4} fill={appColors.primary_plum} />
      </G>
    ))}
  </>
)
