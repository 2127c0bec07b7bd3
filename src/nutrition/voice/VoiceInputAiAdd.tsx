/*
 * Turns a sentence, spoken or typed, into logged foods. Speech and keyboard write to the same
 * text, which is looked up only on saving; the foods found are then logged at the chosen time. The
 * steps in logMeal run in order, and a false from it makes the save button usable again. When the
 * look-up brings nothing, lookUp itself tells the lifter, so logMeal just stops.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { Keyboard, View } from 'react-native'
import type { MeasuredFood } from '#/model/food'
import type { MainRoutes } from '#/navigation/routes'
import { addFoodLogItems } from '#/program/food/foodLog'
import { findMeal, FoodServiceUnreachable } from '#/program/food/foodService'
import { logError } from '#/state/errors'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch } from '#/state/store'
import { BodyText1, HeaderText4 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Header } from '#/ui/headers/Header'
import { Input } from '#/ui/inputs/Input'
import { leftByReturn } from '#/ui/inputs/leftByReturn'
import { keepFocus } from '#/ui/keepFocus'
import { Footer } from '#/ui/layout/Footer'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { AboveKeyboard } from '#/ui/platform/AboveKeyboard'
import { IconTitle } from '../IconTitle'
import { askToEndFast, openTodaySoon } from '../logging'
import { clearFoods } from '../search/slice'
import { MealTimeButtons } from '../time/MealTimeButtons'
import { getMealTime } from '../time/mealTime'
import { recogniser } from './recogniser'
import { SpeechRecognition } from './SpeechRecognition'

/**
 * Counts characters, spaces included: "egg" is enough, "an" is not.
 */
const SHORTEST_TEXT = 3

/** Logs a meal that the lifter says or types in one sentence. */
export default function VoiceInputAiAdd({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'Voice Input Ai to Add'>) {
  // The route may come without parameters. An undefined currentDate makes getMealTime take today.
  const { currentDate, isFasting = false } = route.params ?? {}
  const dispatch = useAppDispatch()
  const [text, setText] = useState('')
  // Worked out on the first render only, so the time doesn't move on while the lifter speaks or
  // types. Opened at 19:05:40 for March 4, it is 19:05:00 on that day.
  const [timestamp, setTimestamp] = useState(() => getMealTime(currentDate))
  const [isTyping, setTyping] = useState(false)
  const [isListening, setListening] = useState(false)
  const [isSaving, setSaving] = useState(false)

  async function save() {
    setSaving(true)
    dispatch(clearFoods())
    // After a success isSaving stays true, so a second press can't log the meal again while the
    // screen is being left.
    if (!(await logMeal())) setSaving(false)
  }

  async function logMeal(): Promise<boolean> {
    const foods = await lookUp(text)
    if (!foods || !navigation.isFocused()) return false // they have left meanwhile
    // Asked only once there are foods to log. A refusal ends the save and leaves the text as it
    // is, ready for another try.
    if (isFasting && !(await askToEndFast())) return false
    const isLogged = await dispatch(addFoodLogItems(foods, timestamp))
    if (isLogged) await openTodaySoon()
    else void showAlert('Error saving')
    return isLogged
  }

  return (
    <MainContainer>
      <Header title={<IconTitle icon="mic">AI to Add</IconTitle>} />
      <MaterialScrollContainer gap="l">
        {!isTyping && (
          <>
            <HeaderText4 role="heading">Use voice to enter what you ate.</HeaderText4>
            <BodyText1>
              For example: “6oz of chicken and one cup of white rice.” and Tovrin AI will transcribe it
              automatically!
            </BodyText1>
          </>
        )}
        {recogniser.isRecognitionAvailable() && (
          <SpeechRecognition
            onStart={() => {
              // A new session starts from nothing: the keyboard goes, and whatever was typed or
              // heard before is dropped.
              Keyboard.dismiss()
              setText('')
              setListening(true)
            }}
            onEnd={() => setListening(false)}
            onTextChange={heard => {
              // Each result holds all that was heard, so it replaces the text: "two" and then "two
              // eggs" leave "two eggs". Appending would repeat words.
              setText(heard)
              // The first result, even an interim one, lifts the lock on Save. The stop sign
              // doesn't depend on this state, as SpeechRecognition keeps its own.
              setListening(false)
            }}
          />
        )}
        <Input
          title="Type in your intake"
          multiline
          numberOfLines={4}
          {...leftByReturn}
          autoCorrect
          caretHidden
          contextMenuHidden
          selectTextOnFocus={false}
          value={text}
          onChangeText={setText}
          onFocus={() => setTyping(true)}
          onBlur={() => setTyping(false)}
        />
        {/* Or the texts above would come back and move the buttons away from under the finger. */}
        <View {...keepFocus}>
          <MealTimeButtons timestamp={timestamp} onChange={setTimestamp} />
        </View>
      </MaterialScrollContainer>
      <AboveKeyboard>
        <Footer>
          <Button
            variant="primary"
            size="large"
            disabled={text.length < SHORTEST_TEXT || isListening || isSaving}
            onPress={() => void save()}
          >
            Save
          </Button>
        </Footer>
      </AboveKeyboard>
    </MainContainer>
  )
}

/** The meal's foods. Without any the lifter reads why. */
async function lookUp(text: string): Promise<MeasuredFood[] | undefined> {
  try {
    const foods = await findMeal(text)
    if (foods.length) return foods
    // An empty answer is no error: it gets its own alert, nothing is logged, and the function goes
    // on to return undefined.
    void showAlert("Couldn't find those items")
  } catch (error) {
    // An unreachable service is shown to the lifter but not logged. Other errors are logged as
    // well, under the same alert.
    if (!(error instanceof FoodServiceUnreachable)) logError(error, 'findMeal')
    void showAlert("Can't reach the food database")
  }
  return undefined
}
