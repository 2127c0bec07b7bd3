/*
 * Settles the date the program works towards: the lifter's own meet date, or the usual test date
 * if they decline. An own date goes to the signUp slice when picked, the usual one is only worked
 * out here. Going on stores whichever applies, together with the device's time zone, before the
 * next step opens.
 */
import { useState } from 'react'
import { getMeetDates, getUsualTestDate } from '#/onboarding/questions/schedule/schedule'
import { NO, YES } from '#/onboarding/questions/yesNo'
import { getDeviceZone } from '#/program/week/programContext'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import type { StepProps } from '../flow/LegacyStack'
import { ContentWrapper, StyledPadding, StyledSectionDescription, StyledSectionHeader } from '../kit/page'
import { YesOrNo } from './Answers'
import { readDateAnswer } from './stepRules'
import { DateAnswer } from './DateAnswer'
import { TrainingStep } from './TrainingStep'

const QUESTION = 'Do you want to set your own meet/test date?'

export default function UserMeetDay(step: StepProps) {
  const dispatch = useAppDispatch()
  // The stored meetDate stays inside the rest object, which leaves the name free for the date that
  // applies below.
  const { meetIndex, zandrelEngine, ...stored } = useTypedSelector(({ signUp }) => signUp.userProgramData)
  // Worked out once when the page mounts, so the limits stay the same while it is open, even past
  // midnight.
  const [range] = useState(() => getMeetDates(new Date()))
  const ownDate = readDateAnswer(stored.meetDate, range)
  // Until the first question is answered there is no date, which keeps the button disabled. A yes
  // needs a readable own date; a no has the usual date at once.
  const meetDate =
    meetIndex === YES ? ownDate : meetIndex === NO ? getUsualTestDate(zandrelEngine) : undefined
  return (
    <TrainingStep
      {...step}
      isComplete={!!meetDate}
      onNext={goOn => {
        // After a no this replaces an own date picked earlier, which until now was still in the
        // slice. A zone that can't be had is stored as null, not undefined.
        dispatch(updateProgramData({ meetDate, timezone: getDeviceZone() ?? null }))
        goOn()
      }}
    >
      <StyledSectionHeader>{QUESTION}</StyledSectionHeader>
      <StyledSectionDescription>
        Tovrin will take you through various phases of training and work towards a day where we will test your
        true strength.
      </StyledSectionDescription>
      <YesOrNo
        question={QUESTION}
        answer={meetIndex}
        recommended={NO}
        onAnswer={answer => dispatch(updateProgramData({ meetIndex: answer }))}
      />
      {meetIndex === YES && (
        <ContentWrapper>
          <StyledSectionHeader>When is your meet?</StyledSectionHeader>
          <StyledPadding />
          <DateAnswer
            name="Meet date"
            date={ownDate}
            {...range}
            onDate={date => dispatch(updateProgramData({ meetDate: date }))}
          />
        </ContentWrapper>
      )}
    </TrainingStep>
  )
}
