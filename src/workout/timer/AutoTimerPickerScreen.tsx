/*
 * Lets the lifter set how many minutes an exercise's timer runs for each of four bands of effort.
 * The choices start from the exercise in the route's parameters, laid over the defaults, and live
 * in local state while they are edited. Picking or resetting a time changes only that state; Save
 * writes all bands at once and leaves the screen if that worked, while Back drops the edits.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { View } from 'react-native'
import type { MainRoutes } from '#/navigation/routes'
import { updateExercise } from '#/program/exercises/exerciseSettings'
import { useAppDispatch } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { Footer } from '#/ui/layout/Footer'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { Row } from '#/ui/layout/Row'
import { Menu } from '#/ui/menus/Menu'
import { TimeSelectorMenuItem } from './TimeSelectorMenuItem'

/** By the keys under which an exercise keeps its minutes. */
const rpeOptions = [
  { band: 6, rpe: '6.5 or Less', rir: '4 or More' },
  { band: 7, rpe: '7-7.5', rir: '3' },
  { band: 8, rpe: '8-8.5', rir: '2' },
  { band: 9, rpe: '9+', rir: '1-0' },
] as const

/** Minutes of rest by effort, until the lifter chooses their own. */
const defaultTimersData = { 6: 2, 7: 3, 8: 3, 9: 4 }

/** How long an exercise's own timer runs after a set, by the set's effort. */
export default function AutoTimerPickerScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'AutoTimerPickerScreen'>) {
  // The empty name keeps the lower-casing in the subtitle from failing when the exercise has none.
  const { exerciseShortcode = '', exerciseName = '', autoTimer } = route.params.exercise
  const dispatch = useAppDispatch()
  // Bands that the exercise has no minutes for keep the default: an own timer of { 8: 5 } gives 2,
  // 3, 5 and 4 minutes. An exercise without any timers gets the defaults alone.
  const [minutes, setMinutes] = useState({ ...defaultTimersData, ...autoTimer })
  // While this is set, a spinner takes the place of the Save button, so the same change can't be
  // sent twice.
  const [isSaving, setSaving] = useState(false)

  async function save() {
    setSaving(true)
    // Holds the untouched bands too, so the defaults shown now are stored with the exercise.
    // Saving also turns its timer on, even if nothing was edited.
    const change = { autoTimer: minutes, autoTimerEnabled: true }
    const isSaved = await dispatch(updateExercise(exerciseShortcode, change))
    setSaving(false)
    // After a failed save the screen stays open with the choices intact. The focus is checked
    // because the lifter may have gone back during the wait, and a second step back would then
    // close another screen.
    if (isSaved && navigation.isFocused()) navigation.goBack()
  }

  // The band serves as key and as the place to write to, while the remaining fields of an option
  // go to the row as its labels. Each handler copies the minutes and replaces one band, so the
  // others keep their values.
  return (
    <MainContainer>
      <ModalScreenHeader
        centeredIcon={<SvgIcon type="battery-2" semanticColor="primary" />}
        title="Auto Timer"
        subtitle={`Customized ${exerciseName.toLowerCase()} timers:`}
      />
      <MaterialScrollContainer>
        <Menu title={<LabelMediumText semanticColor="primary">TIMERS</LabelMediumText>}>
          {rpeOptions.map(({ band, ...effort }) => (
            <TimeSelectorMenuItem
              key={band}
              {...effort}
              value={minutes[band]}
              onValueChange={value => setMinutes({ ...minutes, [band]: value })}
              onResetToDefault={() => setMinutes({ ...minutes, [band]: defaultTimersData[band] })}
            />
          ))}
        </Menu>
      </MaterialScrollContainer>
      <Footer>
        <Row>
          <View style={{ flex: 1 }}>
            <Button variant="secondary" size="large" onPress={() => navigation.goBack()}>
              Back
            </Button>
          </View>
          <View style={{ flex: 1 }}>
            {isSaving ? (
              <MaterialActivityIndicator size="small" />
            ) : (
              <Button variant="primary" size="large" onPress={() => void save()}>
                Save
              </Button>
            )}
          </View>
        </Row>
      </Footer>
    </MainContainer>
  )
}
