/*
 * Shows the progress indicators, first at fixed values and then as a ring that runs when asked.
 * The horizontal bars take a percentage as text, the gradient bars a fraction from 0 to 1. The
 * ring is driven by a shared value that changes without rendering React again; only its completion
 * goes through state.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated'
import { LabelMediumText } from '#/theme/Text'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { Button } from '#/ui/buttons/Button'
import { CircularGradientProgress } from '#/ui/progress/CircularGradientProgress'
import { GradientCircle } from '#/ui/progress/GradientCircle'
import { GradientProgressBar } from '#/ui/progress/GradientProgressBar'
import { GradientProgressBarFiveColors } from '#/ui/progress/GradientProgressBarFiveColors'
import { HorizontalFilledProgressBar } from '#/ui/progress/HorizontalFilledProgressBar'
import { HorizontalProgressBar } from '#/ui/progress/HorizontalProgressBar'
import { Pill } from '#/ui/progress/Pill'
import { Sample } from './Sample'

/**
 * The fractions 0, 0.4 and 1 cover both ends and a point between, and serve as keys, so they must
 * differ. In customGradient, colors and locations pair up by position: the first colour sits at 0,
 * the second at 1.
 */
export const Progress = () => (
  <>
    <Sample of="HorizontalProgressBar: 0, 42%, 100%" style={{ gap: 8 }}>
      <HorizontalProgressBar />
      <HorizontalProgressBar progress="42%" />
      <HorizontalProgressBar progress="100%" progressColor="primary" />
    </Sample>
    <Sample of="HorizontalFilledProgressBar" style={{ gap: 8 }}>
      <HorizontalFilledProgressBar progress="30%" />
      <HorizontalFilledProgressBar progress="70%" height={4} progressColor="primary" />
    </Sample>
    {[0, 0.4, 1].map(progress => (
      <Sample key={progress} of={`GradientProgressBar: ${progress}`} inRow>
        <GradientProgressBar progress={progress} />
        <GradientProgressBarFiveColors progress={progress} />
      </Sample>
    ))}
    <Sample of="Pill, GradientCircle" inRow>
      <Pill semanticColor="surfaceContainerHighest">
        <LabelMediumText>Hypertrophy</LabelMediumText>
      </Pill>
      <GradientCircle
        size={40}
        customGradient={{ angle: 135, colors: ['#ff6cd6', '#4678ff'], locations: [0, 1] }}
      >
        <SvgIcon type="dumbbell" color="white" size={20} />
      </GradientCircle>
    </Sample>
    <Rings />
  </>
)

function Rings() {
  const { colors } = useAppTheme()
  const [rounds, setRounds] = useState(0)
  // Passed to the ring as the shared value itself, not as a number read from it, so the ring can
  // follow each frame of the animation.
  const run = useSharedValue(0)
  const start = () => {
    // Back to the start before animating. Without this a second press would animate from 1 to 1,
    // and the ring would stand still.
    run.set(0)
    // Linear easing ties the fraction to the time: 1000 of the 2000 ms give 0.5.
    run.set(withTiming(1, { duration: 2000, easing: Easing.linear }))
  }
  // The centre at 100, 100 equals the radius, so the circle begins at the left and top edges of
  // its drawing area. Change the three together.
  const ring = { cx: 100, cy: 100, r: 100, strokeWidth: 14, color1: colors.blue300, color2: colors.primary }
  return (
    <Sample of="CircularGradientProgress" inRow>
      <CircularGradientProgress {...ring} progress={run} onComplete={() => setRounds(rounds + 1)} />
      <Button variant="tonal" size="medium" onPress={start}>
        Run
      </Button>
      <View testID="rounds">
        <LabelMediumText>{`Completed ${rounds}`}</LabelMediumText>
      </View>
    </Sample>
  )
}
