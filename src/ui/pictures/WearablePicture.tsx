/*
 * Draws the strap, the watch body and a zigzag line over it, and lays a ticked disc over the lower
 * right corner when isConnected is true; leaving it out counts as not connected.
 */
import { Circle, Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/**
 * Without fill none, SVG would fill these open lines with black. The const assertion keeps 'round'
 * a literal type, which the Path props require.
 */
const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** A watch that counts steps; a connected one wears a tick. */
export const WearablePicture = ({ size, isConnected }: { size: number; isConnected?: boolean }) => (
  <Spot size={size}>
    <Rect x={46} y={16} width={28} height={88} rx={9} fill={appColors.primary_plum} />
    <Rect x={35} y={34} width={50} height={52} rx={14} fill={appColors.primary_purple} />
    <Path
      d="M44 61h8l5 -11l7 20l5 -9h7"
      stroke={appColors.primary_white}
      strokeWidth={4}
      {...line}
    />
    {isConnected && (
      <>
        <Circle cx={94} cy={94} r={20} fill={appColors.primary_green} />
        <Path d="M85 94l7 7l12 -13" stroke={appColors.primary_white} strokeWidth={5} {...line} />
      </>
    )}
  </Spot>
)
