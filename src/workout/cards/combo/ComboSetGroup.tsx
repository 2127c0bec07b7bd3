import { getRM10, getWeightDisplay, type ComboSetValue } from '#/engine/comboSets'
import { StyleSheet, View } from 'react-native'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { SetRow } from '../SetRow'
import { describeLoggedSet } from '../setTexts'
import { getLetterColors } from './comboColors'
import { getComboLogParams } from './comboLogParams'

interface ComboSetGroupProps {
  /** One of each lift, as far as it has as many. */
  sets: readonly ComboSetValue[]
  number: number
  /** There is more than one lift. */
  isComboSet: boolean
  nextSet: ComboSetValue | undefined
  /** The day is finished. */
  isComplete: boolean
  currentWeek: number
  currentDay: number
}

export function ComboSetGroup({
  sets,
  number,
  isComboSet,
  nextSet,
  isComplete,
  ...place
}: ComboSetGroupProps) {
  const exercises = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  return (
    <View style={styles.group}>
      {isComboSet && (
        <LabelMediumText semanticColor="onSurfaceVariant">{`Combo Set ${number}`}</LabelMediumText>
      )}
      {sets.map((set, index) => {
        const { lift, exerciseDetails, liftLetter } = set
        const logged = lift.performance?.[set.set - 1]
        const load = getWeightDisplay({ ...getRM10(set, isComplete), set })
        const effort = `${set.intensity.join('-')} RIR`
        const isNext = set === nextSet
        return (
          <SetRow
            key={lift.liftID}
            badge={isComboSet ? liftLetter : String(number)}
            badgeColors={getLetterColors(liftLetter, isComboSet)}
            title={load ? `${load} x ${effort}` : effort}
            // In the middle of a long card a letter alone is easily mistaken.
            detail={isNext && isComboSet ? `${exerciseDetails?.exerciseName} • ${effort}` : undefined}
            logged={logged && describeLoggedSet(logged, exerciseDetails, !!lift.isAccessory, exercises)}
            isNext={isNext}
            logParams={
              exerciseDetails
                ? getComboLogParams(set, { ...place, exerciseIndex: index }, isComplete)
                : undefined
            }
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({ group: { gap: spacing.xs } })
