import { Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Clinician, Patient } from './people'
import { Scene, SceneDisc } from './Scene'

/** Somebody shows a clinician how things have been going. */
export const OnboardingPagePicture3 = () => (
  <Scene>
    <SceneDisc />
    <Path
      d="M50 20H150C160 20 166 26 166 36V78C166 88 160 94 150 94H92L74 110V94H50C40 94 34 88 34 78V36C34 26 40 20 50 20Z"
      fill={appColors.background_white}
    />
    {[26, 40, 34, 52].map((height, index) => (
      <Rect
        key={height}
        x={56 + index * 24}
        y={84 - height}
        width={15}
        height={height}
        rx={5}
        fill={index === 3 ? appColors.primary_plum : appColors.secondary_plum}
      />
    ))}
    <Path
      d="M198 36H246C256 36 262 42 262 52V76C262 86 256 92 246 92H240V106L224 92H198C188 92 182 86 182 76V52C182 42 188 36 198 36Z"
      fill={appColors.primary_purple}
    />
    <Path
      d="M222 82C204 69 210 53 222 62C234 53 240 69 222 82Z"
      fill={appColors.background_white}
    />
    <Patient transform="translate(34 104) scale(1.1)" />
    <Clinician transform="translate(158 104) scale(1.1)" />
  </Scene>
)
