/*
 * Draws the pages on which the lifter rates last week's volume, one page per lift. The exported
 * components only supply a lift key and wording, and a shared component does the drawing. A rating
 * is read from the check-in answers and written back through the same control, so these pages hold
 * no state of their own.
 */
import type { MainLift } from '#/model/types'
import { useProfile } from '#/state/profile'
import { BodyText1 } from '#/theme/Text'
import { Card } from '#/ui/cards/Card'
import { Step } from '#/ui/headers/Step'
import { MaterialSlider } from '#/ui/sliders/MaterialSlider'
import { NextButton } from '../steps/NextButton'
import type { CheckinControl } from './checkinAnswers'

/** What the rating of a lift's volume means, from 1. */
const endOfWeekLifts = [
  'The workouts were very tough',
  'The workouts could have been easier',
  'The workouts felt good, proceed with my planned program',
  'The workouts could have been tougher',
  'The workouts were too easy',
]

interface PageProps {
  control: CheckinControl
}

interface ProgramVolumeContentProps extends PageProps {
  lift: MainLift
  title: string
  prompt: string
}

/**
 * Ratings run from 1 to 5 and the labels are indexed from 0, so a rating of 4 shows "The workouts
 * could have been tougher". A change replaces the whole report in the answers, which is why the
 * other lifts are spread in first. The slider's value is rounded because a fraction would find no
 * label.
 */
function ProgramVolumeContent({ control, lift, title, prompt }: ProgramVolumeContentProps) {
  const { mainLiftsReport } = control.answers
  const rating = mainLiftsReport[lift]
  return (
    <Step title="Program Volume" subtitle="Training Metrics" footer={<NextButton leftIcon="arrow-right" />}>
      <BodyText1>{prompt}</BodyText1>
      <Card>
        <MaterialSlider
          title={title}
          min={1}
          max={endOfWeekLifts.length}
          value={rating}
          helperText={endOfWeekLifts[rating - 1]}
          onValueChange={value =>
            control.change({ mainLiftsReport: { ...mainLiftsReport, [lift]: Math.round(value) } })
          }
        />
      </Card>
    </Step>
  )
}

export const ProgramVolumeSquatContent = (page: PageProps) => (
  <ProgramVolumeContent
    {...page}
    lift="squat"
    title="Squat"
    prompt="Check in on the overall volume last week so I can make adjustments for you."
  />
)

/**
 * A component with a body of its own because it needs the profile hook; without a name the
 * question is put without one.
 */
export function ProgramVolumeBenchContent(page: PageProps) {
  const { name } = useProfile()
  return (
    <ProgramVolumeContent
      {...page}
      lift="bench"
      title="Bench"
      prompt={name ? `How about the bench volume, ${name}?` : 'How about the bench volume?'}
    />
  )
}

export const ProgramVolumeDeadliftContent = (page: PageProps) => (
  <ProgramVolumeContent
    {...page}
    lift="deadlift"
    title="Deadlift"
    prompt="Let me know about how deadlifting has been going."
  />
)

export const ProgramVolumeUpperPullContent = (page: PageProps) => (
  <ProgramVolumeContent
    {...page}
    lift="upperPull"
    title="Upper Pull"
    prompt="Lastly, let me know about the upper pull volume."
  />
)
