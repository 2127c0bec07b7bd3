/*
 * Ends the check-in in two ways. Before an ordinary block, the review and the footer button share
 * one `VolumeProvider`, so the button saves the volume that was edited above it. Before the meet
 * phase there is a summary instead, and the button goes straight to `onLetsGoPress`.
 */
import { useVolumeContext, VolumeProvider } from '#/programming/volume/VolumeProvider'
import { Step } from '#/ui/headers/Step'
import { NextButton } from '../../steps/NextButton'
import { NextBlockReview } from './NextBlockReview'
import { NextBlockSummaryScreen } from './NextBlockSummaryScreen'
import { useNextBlock } from './ReadinessStateProvider'

interface LetsGoProps {
  onLetsGoPress: () => Promise<void>
}

interface CardProps extends LetsGoProps {
  /** Of the finished block, counted from 0. */
  currentBlockNumber: number
}

/** The last changes to the next block, and the check-in's end. */
export const OrvaneYourNextBlockCard = ({ currentBlockNumber, onLetsGoPress }: CardProps) => (
  <VolumeProvider block={useNextBlock(currentBlockNumber).block}>
    <Step footer={<SaveAndGoButton onLetsGoPress={onLetsGoPress} />}>
      <NextBlockReview currentBlockNumber={currentBlockNumber} />
    </Step>
  </VolumeProvider>
)

/** The check-in's end before the meet phase, in which nothing can be changed. */
export const MeetPhaseCard = ({ currentBlockNumber, onLetsGoPress }: CardProps) => (
  <Step footer={<LetsGoButton onLetsGoPress={onLetsGoPress} />}>
    <NextBlockSummaryScreen currentBlockNumber={currentBlockNumber} />
  </Step>
)

/**
 * A component of its own, so that `useVolumeContext` is called below the provider that the card
 * renders.
 */
function SaveAndGoButton({ onLetsGoPress }: LetsGoProps) {
  const { saveVolume } = useVolumeContext()
  const saveAndGo = async () => {
    // Has to finish first: if saving rejects, `onLetsGoPress` isn't called and the check-in
    // doesn't end.
    await saveVolume()
    await onLetsGoPress()
  }
  return <LetsGoButton onLetsGoPress={saveAndGo} />
}

const LetsGoButton = ({ onLetsGoPress }: LetsGoProps) => (
  <NextButton size="normal" leftIcon="trophy" showLoading onPress={onLetsGoPress}>
    {"Let's Go"}
  </NextButton>
)
