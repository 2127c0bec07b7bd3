import { Step } from '#/ui/headers/Step'
import { NextButton } from '../../steps/NextButton'
import { NextBlockSummaryScreen } from './NextBlockSummaryScreen'

/** Introduces the next block. */
export const OrvaneNextBlockSummaryCard = ({ currentBlockNumber }: { currentBlockNumber: number }) => (
  <Step footer={<NextButton leftIcon="arrow-right" />}>
    <NextBlockSummaryScreen currentBlockNumber={currentBlockNumber} />
  </Step>
)
