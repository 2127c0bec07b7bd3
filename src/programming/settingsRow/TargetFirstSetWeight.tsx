/*
 * Takes the load that the warm-ups lead up to as free text and passes it to the warm-ups context
 * once it reads as a number. Text and load are kept apart, so a half-typed entry can stand in the
 * field while the context keeps the last valid load.
 */
import { useRef, useState } from 'react'
import { Pressable, StyleSheet, TextInput } from 'react-native'
import { isValidNumber, replaceLocalDecimalWithDot } from '#/model/numbers'
import { useAppTheme } from '#/theme/appTheme'
import { typography } from '#/theme/typography'
import { useWarmupsContext } from '../warmups/WarmupsProvider'
import { StripContent } from './StripContent'

const NAME = 'Target First Set Weight'

export function TargetFirstSetWeight() {
  const { colors } = useAppTheme()
  const { customFirstWorkingSetWeight, setCustomFirstWorkingSetWeight } = useWarmupsContext()
  // Read from the context at mount only, so a load set elsewhere later does not replace the text.
  // No load gives an empty field, whereas 0 shows as "0".
  const [text, setText] = useState(String(customFirstWorkingSetWeight ?? ''))
  const field = useRef<TextInput>(null)
  /** What is no load stays in the field only, and an empty field brings the planned load back. */
  const type = (typed: string) => {
    setText(typed)
    // Where the decimal mark is a comma, "82,5" becomes "82.5", which `Number` can read.
    const load = replaceLocalDecimalWithDot(typed)
    if (!load) setCustomFirstWorkingSetWeight(undefined)
    else if (isValidNumber(load, 3, 2)) setCustomFirstWorkingSetWeight(Number(load))
  }
  // A press beside the text focuses the field too. The wrapper itself is no stop for screen
  // readers or the tab key, so they meet one control, not two.
  return (
    <StripContent icon="first-set">
      <Pressable accessible={false} tabIndex={-1} onPress={() => field.current?.focus()}>
        <TextInput
          ref={field}
          accessibilityLabel={NAME}
          placeholder={NAME}
          placeholderTextColor={colors.labelSecondary}
          value={text}
          keyboardType="decimal-pad"
          returnKeyType="done"
          selectTextOnFocus
          onChangeText={type}
          style={[
            text ? typography.Body1 : typography.LabelMedium,
            styles.field,
            { color: colors.labelPrimary },
          ]}
        />
      </Pressable>
    </StripContent>
  )
}

const styles = StyleSheet.create({ field: { minHeight: 44, padding: 0, outlineWidth: 0 } })
