/*
 * Shows the checkpoint on the progress of other athletes, with a picture that suits the theme and
 * a line beneath it.
 */
import { useAppTheme } from '#/theme/appTheme'
import { BodyText1 } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { pictures } from '#/ui/pictures'
import { Checkpoint } from './Checkpoint'
import { CheckpointCardImage } from './CheckpointCard'

export function QuantitativeSupportScreen() {
  // PicturesAhead chooses between the same two pictures by the same flag. Change both together, or
  // the browser loads one ahead that this page does not show.
  const { dark } = useAppTheme()
  return (
    <Checkpoint
      picture={
        <>
          <CheckpointCardImage
            ratio={117 / 86}
            source={dark ? pictures.athletesProgressDark : pictures.athletesProgressLight}
          />
          <HorizontalLine semanticColor="outlineVariant" />
        </>
      }
      heading="Strength in Numbers"
      subheading="Tested and proven"
    >
      <BodyText1>
        {`You're not alone, training alongside thousands who trust Tovrin with their training and nutrition. \n\n` +
          `Athletes like you soar in their response to training, as we can see in this sample size of 500 athletes. \n\n` +
          `We're looking forward to seeing what you can do!`}
      </BodyText1>
    </Checkpoint>
  )
}
