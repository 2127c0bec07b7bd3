import { Rect, Svg } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'

/** By block: how heavy its weeks are, and how much work they hold. */
const BLOCKS = [
  { intensity: 18, volume: 40 },
  { intensity: 26, volume: 34 },
  { intensity: 36, volume: 24 },
  { intensity: 46, volume: 12 },
]
const WEEKS = 3
const BAR = { width: 16, gap: 5 }
const BLOCK_WIDTH = WEEKS * (BAR.width + BAR.gap) + 2 * BAR.gap
const GROUND = 56
const SIZE = { width: BLOCKS.length * BLOCK_WIDTH - 3 * BAR.gap, height: 104 }

/** From block to block the weights rise while the work gets less. */
export function MacrocycleIllustration() {
  const { colors } = useAppTheme()
  return (
    <Svg width="100%" height={SIZE.height} viewBox={`0 0 ${SIZE.width} ${SIZE.height}`} aria-hidden>
      {BLOCKS.flatMap(({ intensity, volume }, block) =>
        Array.from({ length: WEEKS }, (_, week) => {
          const x = block * BLOCK_WIDTH + week * (BAR.width + BAR.gap)
          const [rise, extra] = [intensity + 3 * week, volume + 3 * week]
          const bar = { x, width: BAR.width, rx: 3 }
          return [
            <Rect key={`up ${x}`} {...bar} y={GROUND - rise} height={rise} fill={colors.squatData} />,
            <Rect key={`down ${x}`} {...bar} y={GROUND + 2} height={extra} fill={colors.deadliftData} />,
          ]
        }),
      )}
    </Svg>
  )
}
