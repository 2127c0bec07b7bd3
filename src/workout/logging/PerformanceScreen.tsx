/*
 * Edits one set, then stores or clears it. `usePerformanceInfo` holds the form and the field
 * components change it through `info`; the screen adds the check of the input, the saving state
 * and the closing. "Done" runs `finish`, which stores the set straight away or, with the max
 * update on, first opens the sheet of new maxes; both ways end in `save`. "Clear" goes through
 * `clear` instead. While either works, `saveState` disables both buttons.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Portal } from 'react-native-paper'
import { withExerciseOf } from '#/engine/swappedSets'
import { round } from '#/model/rounding'
import type { MainRoutes, PerformanceRouteParams } from '#/navigation/routes'
import { clearPerformance } from '#/program/day/logSet'
import { useAppDispatch } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { ErrorText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Snackbar } from '#/ui/dialogs/Snackbar'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { Footer } from '#/ui/layout/Footer'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { Row } from '#/ui/layout/Row'
import { AboveKeyboard } from '#/ui/platform/AboveKeyboard'
import { AutoTimerRow } from './AutoTimerRow'
import { EffortRating } from './EffortRating'
import { MaxCards } from './MaxCards'
import { SelectNewMaxBottomSheet } from './SelectNewMaxBottomSheet'
import { LoadFields, RepsField } from './SetFields'
import { findInputFault } from './setForm'
import { usePerformanceInfo } from './usePerformanceInfo'

type Props = NativeStackScreenProps<MainRoutes, 'PerformanceScreen'>

/** How long "Set has been cleared." stands before the screen closes. */
const TIME_TO_READ = 1000

/** Logs one set. What was asked for is filled in, so that "Done" is often all that the lifter presses. */
export default function PerformanceScreen(props: Props) {
  // These three values make up the key. When one of them changes, React mounts a fresh
  // `SetLogger`, so no input or flag is carried over from the set before.
  const { lift, isAccessory, setIndex } = props.route.params
  // A quick tap on a second row gives the open screen that row's set.
  return <SetLogger key={[isAccessory, lift.liftID, setIndex].join()} {...props} />
}

/** A set that was logged before a swap stays with its exercise. */
function withLoggedExercise(params: PerformanceRouteParams): PerformanceRouteParams {
  // A set that hasn't been logged has no `actualPerformance`, so the route's own `exerciseID`
  // stays.
  const { actualPerformance, exerciseID, lift } = params
  return {
    ...params,
    exerciseID: actualPerformance?.exerciseShortcode ?? exerciseID,
    lift: withExerciseOf(lift, actualPerformance),
  }
}

function SetLogger({ navigation, route }: Props) {
  const params = withLoggedExercise(route.params)
  const dispatch = useAppDispatch()
  const { colors } = useAppTheme()
  const info = usePerformanceInfo(params)
  const { performance, max, movementType, weightIncrement } = info
  // Undefined while nothing runs. Either value disables both buttons; 'done' also puts the screen
  // into its loading state.
  const [saveState, setSaveState] = useState<'clear' | 'done'>()
  const [isCleared, setCleared] = useState(false)
  const [isChoosingMax, setChoosingMax] = useState(false)
  // Holds the fault's message back until the lifter presses "Done" or switches the max update on.
  const [isChecked, setChecked] = useState(false)

  const isCarry = movementType === 'CE'
  const canUseBodyweight = !!(params.isAccessory || params.isBodyweight)
  // Worked out anew on each render, so the message goes away as soon as the input is right,
  // without another press.
  const fault = findInputFault(performance, { hasReps: !isCarry, canUseBodyweight })

  // After a clear this runs a second late, when the lifter may have left already; going back
  // without the check would then close some other screen. The callback runs in both cases, because
  // the set has changed either way.
  function close() {
    if (navigation.isFocused()) navigation.goBack() // unless the lifter was faster
    params.onPerformanceChange?.()
  }

  // `store` tells whether it worked. After a failure the buttons are freed and the screen stays
  // open for another try. After a success `saveState` stays set, so nothing can be pressed twice
  // while the screen closes.
  async function save(store: () => Promise<boolean>) {
    setSaveState('done')
    if (await store()) close()
    else setSaveState(undefined)
  }

  function finish() {
    setChecked(true)
    if (fault) return
    // With the max update on, nothing is stored at this point: `save` runs when an entry of the
    // sheet is pressed, and closing the sheet leads back to the form.
    if (info.maxUpdate) setChoosingMax(true)
    else void save(info.handlePerformanceChange)
  }

  // Switching on opens the sheet at once if the input has no fault. With a fault it stays shut,
  // and `isChecked` brings up the message that tells why. Switching off takes back both.
  function switchMaxUpdate(isOn: boolean) {
    setChecked(isOn)
    setChoosingMax(isOn && !fault)
  }

  async function clear() {
    setSaveState('clear')
    const { lift, setIndex, isAccessory = false } = params
    const isDone = await dispatch(clearPerformance({ lift, setIndex, isAccessory }))
    setCleared(isDone)
    // The buttons stay disabled during this wait, since `saveState` is still 'clear'; only a
    // failed clear resets it.
    if (isDone) setTimeout(close, TIME_TO_READ)
    else setSaveState(undefined)
  }

  // Offers the low end, the middle and the high end. For 100 and 110 the middle is (110 + 100) / 2
  // = 105, which `round` then fits to the weight increment.
  const [low, high] = max
  const newMaxes = [low, round((high + low) / 2, weightIncrement), high].map(value => ({
    option: `${value}${performance.units}`,
    // Returns the promise of `save`, because the sheet waits for it before it enables its entries
    // again.
    onPress: () => save(() => info.handleMaxChange(value)),
  }))

  return (
    <MainContainer isLoading={saveState === 'done'}>
      <ModalScreenHeader singleRow title="Performance" />
      <BoldDivider />
      <MaterialScrollContainer gap="s">
        <LoadFields info={info} canUseBodyweight={canUseBodyweight} />
        <BoldDivider />
        {!isCarry && <RepsField info={info} isTimed={params.exerciseStyle === 'TUT'} />}
        {!isCarry && <BoldDivider />}
        <EffortRating {...params} {...info} />
        <MaxCards info={info} params={params} onMaxUpdate={switchMaxUpdate} />
        {!isCarry && (
          <>
            <BoldDivider />
            <AutoTimerRow
              isOn={info.autoTimerEnabled}
              onToggle={info.setAutoTimerEnabled}
              onSettingsPress={info.onTimerSettingsPress}
              restTime={params.restTime}
            />
            <BoldDivider />
          </>
        )}
      </MaterialScrollContainer>
      <AboveKeyboard style={[styles.buttons, { backgroundColor: colors.bgSecondary }]}>
        <Footer>
          {isChecked && fault && (
            <ErrorText accessibilityLiveRegion="polite" style={styles.fault}>
              {fault}
            </ErrorText>
          )}
          <Row>
            <Button
              variant="secondary"
              size="large"
              disabled={!!saveState}
              onPress={() => void clear()}
              containerStyle={styles.half}
            >
              Clear
            </Button>
            <Button
              variant="primary"
              size="large"
              disabled={!!saveState}
              onPress={finish}
              containerStyle={styles.half}
            >
              {saveState === 'done' ? 'Saving...' : 'Done'}
            </Button>
          </Row>
        </Footer>
      </AboveKeyboard>
      <SelectNewMaxBottomSheet
        isVisible={isChoosingMax}
        onClose={() => setChoosingMax(false)}
        data={newMaxes}
      />
      <Portal>
        <Snackbar visible={isCleared} onDismiss={() => setCleared(false)}>
          Set has been cleared.
        </Snackbar>
      </Portal>
    </MainContainer>
  )
}

const BoldDivider = () => <HorizontalLine thickness={2} semanticColor="outlineVariant" />

const styles = StyleSheet.create({
  buttons: { paddingTop: spacing.s },
  fault: { paddingBottom: spacing.s, textAlign: 'center' },
  half: { flex: 1 },
})
