import { chunkArray } from '#/state/errors'
import { createTrainingDays, WEEK_DAYS } from '#/model/trainingDays'
import { checkDaysCount } from '#/questions/TrainingDaysForm'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { Typography } from '#/ui/text/Typography'
import type { StepProps } from '../flow/LegacyStack'
import {
  ContentWrapper,
  MediumButtonTopPaddedWrapper,
  MediumButtonWrapper,
  StyledMediumButton,
  StyledPadding,
  StyledSectionDescription,
  StyledSectionHeader,
} from '../kit/page'
import { getStartRange, readDateAnswer } from './stepRules'
import { DateAnswer } from './DateAnswer'
import { TrainingStep } from './TrainingStep'

export default function TrainingDays(step: StepProps) {
  const dispatch = useAppDispatch()
  const stored = useTypedSelector(({ signUp }) => signUp.userProgramData)
  const trainingDays = { ...createTrainingDays(), ...stored.trainingDays }
  const trainingDaysPerWeek = WEEK_DAYS.filter(day => trainingDays[day]).length
  const daysFault = checkDaysCount(trainingDaysPerWeek)
  const range = getStartRange()
  const startDate = readDateAnswer(stored.startDate, range)
  return (
    <TrainingStep
      {...step}
      isComplete={!daysFault && !!startDate}
      onNext={goOn => {
        dispatch(updateProgramData({ trainingDaysPerWeek }))
        goOn()
      }}
    >
      <StyledSectionHeader>What days would you like to work out?</StyledSectionHeader>
      <StyledSectionDescription>
        Select the days you know you can dedicate to training.
      </StyledSectionDescription>
      {chunkArray(WEEK_DAYS, 2).map((days, row) => {
        const Row = row ? MediumButtonTopPaddedWrapper : MediumButtonWrapper
        return (
          <Row key={row}>
            {days.map(day => (
              <StyledMediumButton
                key={day}
                isToggle
                isSelected={trainingDays[day]}
                onPress={() =>
                  dispatch(
                    updateProgramData({ trainingDays: { ...trainingDays, [day]: !trainingDays[day] } }),
                  )
                }
              >
                {capitalizeFirstLetter(day)}
              </StyledMediumButton>
            ))}
          </Row>
        )
      })}
      {daysFault && (
        <Typography
          variant="buttonText"
          color="appPink"
          accessibilityLiveRegion="polite"
          style={{ marginTop: spacing.s }}
        >
          {daysFault}
        </Typography>
      )}
      <ContentWrapper>
        <StyledSectionHeader>When would you like to start?</StyledSectionHeader>
        <StyledPadding />
        <DateAnswer
          name="Start date"
          date={startDate}
          {...range}
          onDate={date => dispatch(updateProgramData({ startDate: date }))}
        />
      </ContentWrapper>
    </TrainingStep>
  )
}
