/*
 * Asks where each lift is weakest, with questions that depend on the engine, and hands on three
 * positions. The answers are held in local state, so QuestionnaireForm, which gets no
 * initialValues, neither checks nor keeps them; submit refuses while one is missing. A complete
 * set first puts the weekly frequencies into the sign-up state and only then reaches onSubmit. The
 * explainers share one piece of state, which names the question whose sheet is open.
 */
import { Fragment, useState } from 'react'
import { View } from 'react-native'
import type { ZandrelEngine } from '#/model/detailsTypes'
import { useOrvaneSystemAdvisedFrequency } from '#/program/slots/useOrvaneSystemAdvisedFrequency'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { FootnoteText } from '#/theme/Text'
import { InfoButton } from '#/ui/buttons/InfoButton'
import { DefaultToggleItem } from '#/ui/inputs/DefaultToggleItem'
import { FieldError } from '#/ui/inputs/FieldError'
import { ToggleInput } from '#/ui/inputs/ToggleInput'
import { ExplainerSheet } from '#/ui/legacy/ExplainerSheet'
import { QuestionnaireForm } from './QuestionnaireForm'
import { weaknessQuestions } from './weaknessQuestions'

const HINT = 'These answers help determine target exercise variations to increase your strength'
const ONLY_IF_SURE = 'Most people are balanced so only select the weakness if you are sure.'

/** The weekly sessions of each lift that the new program starts from. */
function useFrequencies() {
  const advice = useOrvaneSystemAdvisedFrequency()
  // The fallbacks below use || and not ??, so a stored frequency of 0 gives way to the advice just
  // as an absent one does. A stored 3 wins over an advised 2.
  const stored = useTypedSelector(({ signUp }) => signUp.userProgramData)
  return {
    orvaneSquatFrequency: stored.orvaneSquatFrequency || advice.defaultOrvaneSquatFrequency,
    orvaneBenchFrequency: stored.orvaneBenchFrequency || advice.defaultOrvaneBenchFrequency,
    orvaneDeadliftFrequency: stored.orvaneDeadliftFrequency || advice.defaultOrvaneDeadliftFrequency,
  }
}

interface LiftingWeaknessFormProps {
  /** The program's; each has weaknesses of its own. Without one it is that of the answers to the questionnaire. */
  engine?: ZandrelEngine
  /** Positions in the lift's options; -1 or absent: not answered. */
  squatWeakness?: number
  benchWeakness?: number
  deadliftWeakness?: number
  onSubmit: (squatWeakness: number, benchWeakness: number, deadliftWeakness: number) => void | Promise<void>
}

export function LiftingWeaknessForm({
  engine: programEngine,
  squatWeakness = -1,
  benchWeakness = -1,
  deadliftWeakness = -1,
  onSubmit,
}: LiftingWeaknessFormProps) {
  const dispatch = useAppDispatch()
  const answeredEngine = useTypedSelector(({ signUp }) => signUp.userProgramData.zandrelEngine)
  // An engine passed in wins over the one in the sign-up answers, so that a form opened for an
  // existing program asks that program's questions.
  const engine = programEngine ?? answeredEngine
  const frequencies = useFrequencies()
  // Squat, bench, deadlift: the questions are matched to these by index, so their list has to keep
  // the same order. A position of 0 is a real answer; only -1 counts as missing.
  const [answers, setAnswers] = useState([squatWeakness, benchWeakness, deadliftWeakness] as const)
  const [wasRefused, setRefused] = useState(false)
  // The title of the question being explained, or undefined when no sheet is open. One value for
  // all questions means that at most one sheet is visible. A sheet that closes clears it only if
  // it still holds its own title, so a late close can't shut a sheet opened since.
  const [explained, setExplained] = useState<string>()
  const isIncomplete = answers.includes(-1)
  // Whatever isn't 'orvane', an engine not yet known included, gets the 'pyrrel' questions and the
  // shorter hint.
  const isNewer = engine === 'orvane'

  function submit() {
    if (isIncomplete) return setRefused(true)
    // Comes before onSubmit so that a handler which reads the store finds the frequencies there. A
    // refused attempt has returned by now and stores nothing.
    dispatch(updateProgramData(frequencies))
    return onSubmit(...answers)
  }
  return (
    <QuestionnaireForm
      sectionLabel="Periodization"
      title="Where do you struggle the most with your lifts?"
      onSubmit={submit}
    >
      <FootnoteText semanticColor="onSurfaceVariant">
        {isNewer ? `${HINT}. ${ONLY_IF_SURE}` : HINT}
      </FootnoteText>
      {weaknessQuestions[isNewer ? 'orvane' : 'pyrrel'].map(({ title, options, explainer }, lift) => (
        <Fragment key={title}>
          <ToggleInput
            title={title}
            infoButton={
              explainer && (
                <InfoButton
                  iconSize="small"
                  accessibilityLabel={`About ${title}`}
                  onPress={() => setExplained(explained === title ? undefined : title)}
                />
              )
            }
            data={options}
            keyExtractor={option => option}
            renderItem={({ item, isSelected }) => (
              <DefaultToggleItem isSelected={isSelected}>{item}</DefaultToggleItem>
            )}
            selectedIndex={answers[lift] ?? -1}
            onSelectedIndexChange={index =>
              setAnswers(answers.with(lift, index) as unknown as typeof answers)
            }
          />
          {explainer && (
            <ExplainerSheet
              isVisible={explained === title}
              onClose={() => setExplained(shown => (shown === title ? undefined : shown))}
              title={explainer.title}
              subTitle={ONLY_IF_SURE}
            >
              {explainer.text}
            </ExplainerSheet>
          )}
        </Fragment>
      ))}
      <View>
        <FieldError>
          {wasRefused && isIncomplete ? 'Please select a weakness for each lift.' : undefined}
        </FieldError>
      </View>
    </QuestionnaireForm>
  )
}
