/*
 * Shows the text widgets: gradients, a text that moves through steps, a shine and the older-style
 * variants of Typography. Two of them are driven by state here. The step buttons move an index
 * within the list of steps, and the shine is switched on by its button and off again by the
 * widget's own callback when the animation stops.
 */
import { useState } from 'react'
import { HeaderText1 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Row } from '#/ui/layout/Row'
import { AnimatedShine } from '#/ui/text/AnimatedShine'
import { AnimatedStepText } from '#/ui/text/AnimatedStepText'
import { GradientText } from '#/ui/text/GradientText'
import { Typography } from '#/ui/text/Typography'
import { Sample } from './Sample'

/**
 * The order is the order of display, and the Next button takes its upper limit from the length:
 * with five entries the last index is 4.
 */
const steps = [
  'Generating your custom program',
  'Analyzing athlete information',
  'Generating your new program',
  'Estimating exercise variations',
  'Program creation complete',
]

export function Texts() {
  // Starts at the second entry, so both buttons have somewhere to go at once. They clamp the
  // index: Back at 0 gives max(0, -1) = 0, and Next at 4 gives min(4, 5) = 4, so it stays a valid
  // position in the list.
  const [step, setStep] = useState(1)
  // Has to fall back to false when the animation stops. If it stayed true, the next press would
  // set the value it already has, React would see no change and nothing would shine again.
  const [isShining, setShining] = useState(false)
  return (
    <>
      <Sample of="GradientText, with and without a gradient">
        <GradientText variant="Display" gradient="PurpleToPink1">
          2,450
        </GradientText>
        <GradientText variant="Header3" gradient="PinkToBlue1">
          A long text that is cut to the end of its only line
        </GradientText>
        <GradientText variant="Header3">Plain</GradientText>
      </Sample>
      <Sample of="AnimatedStepText">
        <AnimatedStepText steps={steps} selectedIndex={step} />
        <Row>
          <Button variant="tonal" size="tiny" onPress={() => setStep(Math.max(0, step - 1))}>
            Back
          </Button>
          <Button variant="tonal" size="tiny" onPress={() => setStep(Math.min(steps.length - 1, step + 1))}>
            Next step
          </Button>
        </Row>
      </Sample>
      <Sample of="AnimatedShine">
        <AnimatedShine
          isAnimating={isShining}
          duration={1500}
          repeat={2}
          onAnimationStop={() => setShining(false)}
        >
          <HeaderText1 semanticColor="primary">New record</HeaderText1>
        </AnimatedShine>
        <Button variant="tonal" size="tiny" onPress={() => setShining(true)}>
          Shine
        </Button>
      </Sample>
      <Sample of="Typography" style={{ backgroundColor: '#060c21', padding: 8 }}>
        <Typography variant="header">White by itself</Typography>
        <Typography variant="sectionDescription" color="descriptionGray" paragraph>
          A paragraph has room below
        </Typography>
        <Typography variant="linkButton" color="skyBlue">
          A link
        </Typography>
      </Sample>
    </>
  )
}
