import { Circle, G, Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Patient } from './people'
import { Scene, SceneDisc } from './Scene'

/** Somebody beside a phone that keeps the heart, the warmth, the sleep and the steps of the day. */
export const OnboardingPagePicture1 = () => (
  <Scene>
    <SceneDisc />
    <Rect x={140} y={24} width={98} height={186} rx={18} fill={appColors.background_white} />
    <Rect x={149} y={36} width={80} height={162} rx={10} fill={appColors.secondary_purple} />
    <Rect x={156} y={44} width={66} height={52} rx={8} fill={appColors.background_white} />
    <Path
      d="M163 84L177 70L189 78L202 58L215 66"
      fill="none"
      stroke={appColors.primary_plum}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={4}
    />
    {[112, 138, 164].map((y, index) => (
      <G key={y}>
        <Circle
          cx={165}
          cy={y}
          r={8}
          fill={
            [appColors.accent_orange, appColors.primary_plumOpaque, appColors.primary_purple][index]
          }
        />
        <Rect
          x={179}
          y={y - 3}
          width={[38, 30, 36][index]}
          height={6}
          rx={3}
          fill={appColors.background_white}
        />
      </G>
    ))}
    <Circle cx={252} cy={62} r={24} fill={appColors.primary_plum} />
    <Path
      d="M252 76C234 63 240 47 252 56C264 47 270 63 252 76Z"
      fill={appColors.background_white}
    />
    <Circle cx={262} cy={130} r={20} fill={appColors.primary_purple} />
    <Path
      d="M266 119C254 120 252 138 265 141C250 145 246 118 266 119Z"
      fill={appColors.secondary_orange}
    />
    <Circle cx={112} cy={44} r={20} fill={appColors.accent_orange} />
    <Path
      d="M112 34V48"
      fill="none"
      stroke={appColors.background_white}
      strokeLinecap="round"
      strokeWidth={7}
    />
    <Circle cx={112} cy={52} r={6.5} fill={appColors.background_white} />
    <Patient transform="translate(24 92) scale(1.22)" />
  </Scene>
)
