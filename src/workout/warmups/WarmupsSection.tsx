/*
 * Shows the warm-up list and, if the first set has no load of its own, a field for one above it.
 * The field writes usable numbers to the warm-ups context, which it shares with the list. Text
 * that can't be used stays local, along with whether to show what is wrong with it.
 */
import { useState } from 'react'
import { TextInput } from 'react-native-paper'
import { isValidNumber } from '#/model/numbers'
import { WarmupList } from '#/programming/warmups/WarmupList'
import { useWarmupsContext } from '#/programming/warmups/WarmupsProvider'
import { spacing } from '#/theme/spacing'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { fieldIcon } from '#/ui/inputs/fieldIcon'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { MUST_BE_A_POSITIVE_NUMBER, MUST_BE_A_VALID_NUMBER, REQUIRED } from '#/ui/forms/validationMessages'
import { WarmupPager } from './WarmupPager'

/** The warm-ups of an exercise. Where the load of its first set isn't fixed, the lifter can name one. */
export function WarmupsSection() {
  // The shortcode keys the field below: another exercise mounts a new field, so text typed for the
  // last one doesn't carry over. A first set weight of 0 counts as not fixed.
  const { exerciseShortcode, firstWorkingSetWeight } = useWarmupsContext()
  return (
    <FadeTransitionView style={{ gap: spacing.s }}>
      {!firstWorkingSetWeight && <FirstWorkingSetField key={exerciseShortcode} />}
      <WarmupList Row={WarmupPager} />
    </FadeTransitionView>
  )
}

/** Why a typed load can't be used, if so. */
function findLoadFault(text: string): string | undefined {
  // Must come first: Number('') is 0, so a blank text would otherwise pass the next two checks.
  if (!text.trim()) return REQUIRED
  if (Number.isNaN(Number(text))) return MUST_BE_A_VALID_NUMBER
  if (Number(text) < 0) return MUST_BE_A_POSITIVE_NUMBER
  return isValidNumber(text, 3, 0) ? undefined : MUST_BE_A_VALID_NUMBER
}

/** The list follows each keystroke; what can't be used stays in the field only. */
function FirstWorkingSetField() {
  const { units, customFirstWorkingSetWeight, setCustomFirstWorkingSetWeight } = useWarmupsContext()
  // Read from the context only on mount; from then on the text is the field's own.
  const [text, setText] = useState(String(customFirstWorkingSetWeight ?? ''))
  // Holds the error back until the field is left or has once had a usable value, so a first
  // keystroke such as "-" isn't faulted at once.
  const [isTouched, setTouched] = useState(false)
  return (
    <MaterialInput
      mode="outlined"
      label="Planned First Working Set"
      value={text}
      keyboardType="number-pad"
      selectTextOnFocus={!!text}
      style={{ textAlign: 'right' }}
      left={fieldIcon('dumbbell')}
      right={<TextInput.Affix text={units} />}
      errorMessage={isTouched ? findLoadFault(text) : undefined}
      onChangeText={typed => {
        setText(typed)
        // The context keeps the last usable load. If 80 was accepted and the field is then cleared
        // in one go, the context still has 80 while the field asks for a value.
        if (findLoadFault(typed)) return
        setTouched(true)
        setCustomFirstWorkingSetWeight(Number(typed))
      }}
      onBlur={() => setTouched(true)}
    />
  )
}
