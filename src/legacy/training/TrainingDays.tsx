/*
 * Asks for the training days and the start date on one page. Both answers go to the signUp slice
 * as soon as they are given, and the page derives the day map, the number of days and the readable
 * start date from there on each render. The number itself is stored only when the lifter goes on.
 */
import { chunkArray } from '#/state/errors'
import { createTrainingDays, WEEK_DAYS } from '#/model/trainingDays'
import { checkDaysCount } from '#/questions/TrainingDaysForm'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { FootnoteText } from '#/theme/Text'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import type { StepProps } from '../flow/LegacyStack'
import {
  ContentWrapper,
  MediumButtonTopPaddedWrapper,
  MediumButtonWrapper,
  StyledMediumButton,
  StyledPadding,
  StyledSectionHeader,
} from '../kit/page'
import { getStartRange, readDateAnswer } from './stepRules'
import { DateAnswer } from './DateAnswer'
import { TrainingStep } from './TrainingStep'

export default function TrainingDays(step: StepProps) {
  const dispatch = useAppDispatch()
  const stored = useTypedSelector(({ signUp }) => signUp.userProgramData)
  // Stored days win over the defaults because they are spread last. With nothing stored the
  // defaults stand alone, so the buttons and the count have a full map to read.
  const trainingDays = { ...createTrainingDays(), ...stored.trainingDays }
  const trainingDaysPerWeek = WEEK_DAYS.filter(day => trainingDays[day]).length
  const range = getStartRange()
  // The date is read against the same range that limits the picker below, and a falsy result keeps
  // the button disabled.
  const startDate = readDateAnswer(stored.startDate, range)
  return (
    <TrainingStep
      {...step}
      isComplete={!checkDaysCount(trainingDaysPerWeek) && !!startDate}
      onNext={goOn => {
        // The count has to be stored before goOn opens the next step. Toggling a day doesn't
        // update it, so the stored count can lag behind the stored days until this press.
        dispatch(updateProgramData({ trainingDaysPerWeek }))
        goOn()
      }}
    >
      <StyledSectionHeader>What days would you like to work out?</StyledSectionHeader>
      <FootnoteText semanticColor="onSurfaceVariant" style={{ marginVertical: spacing.s }}>
        Select the days you know you can dedicate to training.
      </FootnoteText>
      {chunkArray(WEEK_DAYS, 2).map((days, row) => {
        // Row 0 takes the wrapper without top padding, later rows the padded one. Seven days in
        // pairs make four rows, the last with a single button.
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
