/*
 * Shows the checkpoint on stress, recovery and adaptation by handing its picture and texts to
 * Checkpoint, which brings the frame and the way on; the ratio reserves 254 units of height for
 * 351 of width.
 */
import { BodyText1 } from '#/theme/Text'
import { pictures } from '#/ui/pictures'
import { Checkpoint } from './Checkpoint'
import { CheckpointCardImage } from './CheckpointCard'

export const AppealGraphScreen = () => (
  <Checkpoint
    picture={<CheckpointCardImage ratio={351 / 254} source={pictures.stressRecoveryAdaptation} />}
    heading="Tear Down, Recover, Repeat"
    subheading="Mastering exercise science"
  >
    <BodyText1>
      {`Training doesn't build gains; it breaks you down. True recovery happens during sleep. \n\n` +
        `Tovrin optimizes the stress, recovery, and adaptation (SRA) process to ensure steady progress.`}
    </BodyText1>
  </Checkpoint>
)
