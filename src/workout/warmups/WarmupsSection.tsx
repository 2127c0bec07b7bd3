import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TextInput } from 'react-native-paper'
import { isValidNumber, replaceLocalDecimalWithDot } from '#/model/numbers'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { useWarmupsState } from '#/programming/warmups/useWarmupsState'
import { useWarmupsContext } from '#/programming/warmups/WarmupsProvider'
import { WarmupRow } from '#/programming/warmups/WarmupRow'

/** The warm-ups of an exercise. Where the load of its first set isn't fixed, the lifter can name one. */
export function WarmupsSection() {
  const { firstWorkingSetWeight, warmupData } = useWarmupsContext()
  return (
    <FadeTransitionView style={styles.section}>
      {!firstWorkingSetWeight && <FirstWorkingSetField />}
      {warmupData.length > 0 && <WarmupList />}
    </FadeTransitionView>
  )
}

/** Why a typed load can't be used, if so. */
export function findLoadFault(text: string): string | undefined {
  if (!text.trim()) return 'Required'
  const value = Number(replaceLocalDecimalWithDot(text))
  if (Number.isNaN(value)) return 'Must be a valid number'
  if (value < 0) return 'Must be a positive number'
  return isValidNumber(replaceLocalDecimalWithDot(text), 3, 2) ? undefined : 'Must be a valid number'
}

function FirstWorkingSetField() {
  const context = useWarmupsContext()
  const { units, expectedWeight, customFirstWorkingSetWeight, setCustomFirstWorkingSetWeight } = context
  const [text, setText] = useState(String(customFirstWorkingSetWeight ?? ''))
  const [isTouched, setTouched] = useState(false)
  const fault = findLoadFault(text)
  const type = (typed: string) => {
    setText(typed)
    if (!typed.trim()) return setCustomFirstWorkingSetWeight(undefined)
    if (findLoadFault(typed)) return
    setTouched(true)
    setCustomFirstWorkingSetWeight(Number(replaceLocalDecimalWithDot(typed)))
  }
  // The planned load serves as long as he types none.
  const isMissing = !!text || !expectedWeight
  return (
    <MaterialInput
      mode="outlined"
      label="Planned First Working Set"
      value={text}
      placeholder={expectedWeight ? String(expectedWeight) : undefined}
      keyboardType="decimal-pad"
      selectTextOnFocus
      textAlign="right"
      left={<TextInput.Icon icon={({ size }) => <SvgIcon type="dumbbell" size={size} />} />}
      right={<TextInput.Affix text={units} />}
      errorMessage={isTouched && isMissing ? fault : undefined}
      onChangeText={type}
      onBlur={() => setTouched(true)}
    />
  )
}

function WarmupList() {
  const { warmupData, units, weightPerCollar } = useWarmupsContext()
  const { warmupCompletion, onWarmupCompletePress } = useWarmupsState({ count: warmupData.length })
  return (
    <View style={styles.list}>
      {warmupData.map((warmup, index) => (
        <WarmupRow
          key={index}
          {...warmup}
          setCount={index + 1}
          unit={units}
          weightPerCollar={weightPerCollar}
          isComplete={!!warmupCompletion[index]}
          setComplete={() => onWarmupCompletePress(index)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ section: { gap: spacing.s }, list: { gap: spacing.s } })
