/*
 * Builds the calendar's grid by crossing two short lists of centres, so the days are computed
 * while the card, clock and bottle have fixed coordinates. Later shapes paint over earlier ones:
 * the clock covers the card's upper right corner only because it comes after the card.
 */
import { Circle, G, Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Scene, SceneDisc } from './Scene'

/**
 * Centres 27 apart, with the middle one, 164, on the middle of the card, which spans 86 to 242.
 * Each x is also the key of its day, so no value may repeat within this list.
 */
const columns = [110, 137, 164, 191, 218]
/**
 * With a radius of 9 the first row begins at 95, clear of the coloured header that ends at 80, and
 * the last one ends at 165, above the card's edge at 186.
 */
const rows = [104, 130, 156]

/** A calendar with days that are done, a clock and a bottle of tablets. */
export const OnboardingPagePicture2 = () => (
  <Scene>
    <SceneDisc />
    <Rect x={86} y={40} width={156} height={146} rx={16} fill={appColors.background_white} />
    <Path
      d="M86 56C86 46 92 40 102 40H226C236 40 242 46 242 56V80H86Z"
      fill={appColors.primary_plum}
    />
    {[120, 190].map((x) => (
      <Rect
        key={x}
        x={x - 5}
        y={28}
        width={10}
        height={26}
        rx={5}
        fill={appColors.primary_purple}
      />
    ))}
    {rows.map((y, row) =>
      columns.map((x, column) => {
        // Counts the days row by row from 0 and marks the first seven: the whole first row gives 0
        // to 4, the second row's first two give 5 and 6, and its third gives 7 and stays pale.
        const isDone = row * columns.length + column < 7
        return (
          <G key={x}>
            <Circle
              cx={x}
              cy={y}
              r={9}
              fill={isDone ? appColors.primary_purple : appColors.secondary_purple}
            />
            {isDone && (
              <Path
                d={`M${x - 4} ${y}l3 3.5l5 -6`}
                fill="none"
                stroke={appColors.background_white}
                strokeLinecap="round"
                strokeLinejoin="round"
                strokeWidth={2.6}
              />
            )}
          </G>
        )
      }),
    )}
    <Circle cx={244} cy={62} r={30} fill={appColors.accent_orange} />
    <Circle cx={244} cy={62} r={22} fill={appColors.background_white} />
    <Path
      d="M244 49V62L253 68"
      fill="none"
      stroke={appColors.primary_purple}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={4}
    />
    <Rect x={30} y={138} width={58} height={74} rx={12} fill={appColors.primary_plumOpaque} />
    <Rect x={26} y={120} width={66} height={22} rx={7} fill={appColors.primary_purple} />
    <Rect x={30} y={158} width={58} height={34} fill={appColors.background_white} />
    <Path
      d="M59 166V184M50 175H68"
      stroke={appColors.primary_plum}
      strokeLinecap="round"
      strokeWidth={6}
    />
    <G transform="rotate(-24 206 196)">
      <Rect x={180} y={185} width={54} height={22} rx={11} fill={appColors.background_white} />
      <Path
        d="M207 185H223C230 185 234 190 234 196C234 202 230 207 223 207H207Z"
        fill={appColors.primary_plum}
      />
    </G>
    <Circle cx={116} cy={203} r={9} fill={appColors.accent_orange} />
  </Scene>
)
