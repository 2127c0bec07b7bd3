/*
 * Asks whether to start with a bridge block and for how many weeks, or explains that the meet is
 * too close for one. The program data in the store decides which of the two forms appears, and
 * both submit through the same function, which stores the answer and goes on. Lengths are stored
 * as an offset from the shortest bridge but shown and validated in weeks, so BridgeQuestion
 * converts in both directions.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import { number, object } from 'yup'
import type { UserProgramData } from '#/model/detailsTypes'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { FootnoteText } from '#/theme/Text'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { FormTitle } from '#/ui/forms/FormTitle'
import { MUST_SELECT_AN_OPTION } from '#/ui/forms/validationMessages'
import { FieldError } from '#/ui/inputs/FieldError'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { SegmentedSlider } from '#/ui/sliders/SegmentedSlider'
import { canHaveBridge } from '../schedule/schedule'
import { NO, YES, yesOrNo } from '../yesNo'
import { YesNoSelect } from '../YesNoSelect'

/** A stored length counts from the shortest. */
const bridgeWeeksUiData = { min: 2, minLabel: '2 Weeks', max: 8, maxLabel: '8 Weeks' }
/**
 * Stands for no answer in both form fields. As a number of weeks it lies below the minimum of 2,
 * so a Yes without a length fails validation.
 */
const UNSET = -1

type BridgeAnswer = Pick<UserProgramData, 'bridgeBlocksYN' | 'bridgeBlocks'>
/**
 * The null length is read back as UNSET, just like the -1 that BridgeQuestion submits with a No.
 */
const NO_BRIDGE: BridgeAnswer = { bridgeBlocksYN: NO, bridgeBlocks: null }

export function BridgeBlockScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const hasTime = useTypedSelector(({ signUp }) => canHaveBridge(signUp.userProgramData))

  // Clears an earlier answer as soon as there is no time for a bridge, without waiting for the
  // form to be submitted. The dependency is a boolean, so the update made here doesn't run the
  // effect again unless it changes that outcome.
  useEffect(() => {
    if (!hasTime) dispatch(updateProgramData(NO_BRIDGE))
  }, [hasTime, dispatch])

  function submit(answer: BridgeAnswer) {
    dispatch(updateProgramData(answer))
    goOn()
  }
  return hasTime ? <BridgeQuestion onSubmit={submit} /> : <NoTimeForBridge onNext={() => submit(NO_BRIDGE)} />
}

/**
 * Shared by both forms, so the heading stays the same whichever one is shown.
 */
const texts = { sectionLabel: 'Periodization', title: 'Do you want to start with a bridge block?' } as const

const NoTimeForBridge = ({ onNext }: { onNext: () => void }) => (
  <QuestionnaireForm {...texts} onSubmit={onNext}>
    <FootnoteText semanticColor="onSurfaceVariant">
      Due to your meet being so close you cannot select any bridge blocks.
    </FootnoteText>
  </QuestionnaireForm>
)

/**
 * The range applies to weeks only after a Yes. With a No the field may stay at -1, and the slider
 * that would set it isn't shown.
 */
const schema = object({
  ynIndex: yesOrNo,
  weeks: number().when('ynIndex', {
    is: YES,
    // Both ends use the message for a missing choice, since the slider itself runs from 2 to 8 and
    // a value outside that means nothing was picked.
    then: weeks =>
      weeks
        .min(bridgeWeeksUiData.min, MUST_SELECT_AN_OPTION)
        .max(bridgeWeeksUiData.max, MUST_SELECT_AN_OPTION),
  }),
})

/**
 * Seeds the form from the store and hands a finished answer to its parent, which does the
 * dispatching. The weeks stay in the form's values while the answer is switched to No and back,
 * but a submitted No stores UNSET in their place.
 */
function BridgeQuestion({ onSubmit }: { onSubmit: (answer: BridgeAnswer) => void }) {
  const { bridgeBlocksYN, bridgeBlocks } = useTypedSelector(({ signUp }) => signUp.userProgramData)
  // A stored 0 means 2 weeks and a stored 6 means 8; on submit, 5 weeks become 3. The fallback has
  // to come before Number, because Number(null) is 0 and a missing length would show up as 2
  // weeks.
  const storedWeeks =
    Number(bridgeBlocks ?? UNSET) >= 0 ? Number(bridgeBlocks) + bridgeWeeksUiData.min : UNSET
  return (
    <QuestionnaireForm
      {...texts}
      initialValues={{ ynIndex: bridgeBlocksYN ?? UNSET, weeks: storedWeeks }}
      validationSchema={schema}
      onSubmit={({ ynIndex, weeks }) =>
        onSubmit({
          bridgeBlocksYN: ynIndex,
          bridgeBlocks: ynIndex === YES ? weeks - bridgeWeeksUiData.min : UNSET,
        })
      }
    >
      {({ values, setValues, touched, errors }) => (
        <>
          <FootnoteText semanticColor="onSurfaceVariant">
            Just had a meet? Start with a bridge block to give your body a break before hitting it hard again.
          </FootnoteText>
          <YesNoSelect
            answer={values.ynIndex}
            error={touched.ynIndex ? errors.ynIndex : undefined}
            onAnswer={ynIndex => void setValues({ ...values, ynIndex }, true)}
          />
          {values.ynIndex === YES && (
            <View>
              <FormTitle>How many bridge weeks would you like?</FormTitle>
              <SegmentedSlider
                {...bridgeWeeksUiData}
                value={values.weeks}
                accessibilityLabel="Bridge weeks"
                onValueChange={weeks => void setValues({ ...values, weeks }, true)}
              />
              <FieldError>{touched.weeks ? errors.weeks : undefined}</FieldError>
            </View>
          )}
          <ExplainerText>
            A bridge block is focused more on cardiovascular conditioning while weight training. Many users
            report gaining strength during bridge blocks as well.{'\n\n'}
            It’s a change of pace from your normal training with shorter rest periods (ex: complete 30 reps
            with 90 seconds rest between sets with 3 - 6 reps per set).
          </ExplainerText>
        </>
      )}
    </QuestionnaireForm>
  )
}
