/*
 * Offers the weekly frequencies that are possible for one lift given the number of training days.
 * The caller draws the row that opens the sheet and receives an opener only if there is something
 * to choose. Choosing another frequency reports it through onChange and closes the sheet.
 */
import { useRef, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CompetitionLift } from '#/model/types'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText3 } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { Radios } from '#/ui/selection/Radios'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { Anchor } from './Anchor'
import { getFrequencyChoices } from './formValues'
import { SelectItem } from './SelectItem'

interface FrequencyBottomSheetProps {
  /** Draws what opens the sheet. There is nothing to open while the days leave no choice. */
  anchor: (open?: () => void) => ReactNode
  /**
   * Goes into the title and texts, and also into the lookup of the choices, which may differ from
   * lift to lift.
   */
  movement: CompetitionLift
  daysPerWeek: number
  /**
   * The current choice. If it isn't among the choices, indexOf gives -1 and no option is marked.
   */
  frequency: number
  onChange: (frequency: number) => void
}

export function FrequencyBottomSheet({
  anchor,
  movement,
  daysPerWeek,
  frequency,
  onChange,
}: FrequencyBottomSheetProps) {
  // Must stay above the early return below, as hooks have to run on each render even when the
  // choices disappear.
  const sheet = useRef<SheetHandle>(null)
  // Worked out anew on each render, so a change of daysPerWeek shows in the options at once.
  const choices = getFrequencyChoices(movement, daysPerWeek)
  // Calling anchor without an opener tells the caller to draw a row that can't be pressed, and no
  // sheet is mounted.
  if (!choices.length) return anchor()
  return (
    <>
      <Anchor draw={anchor} onOpen={() => sheet.current?.expand()} />
      <ModalBottomSheet
        ref={sheet}
        title={`${capitalizeFirstLetter(movement)} Frequency`}
        subtitle={`Total slots per week for ${movement}-related movements`}
      >
        <View style={styles.content}>
          <Explanation movement={movement} />
          <View role="radiogroup" style={styles.choices}>
            <Radios
              data={choices}
              keyExtractor={String}
              selectedIndex={choices.indexOf(frequency)}
              onSelectedIndexChange={index => {
                // Pressing the marked option changes nothing and leaves the sheet open. With
                // choices 1, 2, 3 and a frequency of 2, index 1 stops here while index 2 reports
                // 3.
                if (choices[index] === frequency) return
                // The new value is reported before the sheet closes.
                onChange(choices[index]!)
                sheet.current?.close()
              }}
            >
              {({ choice: { item, isSelected }, touch }) => (
                <Touchable {...touch}>
                  <SelectItem isSelected={isSelected}>{`${item}x/week`}</SelectItem>
                </Touchable>
              )}
            </Radios>
          </View>
        </View>
      </ModalBottomSheet>
    </>
  )
}

/**
 * Tells the lifter that a frequency counts days with the movement and not exercises, so two
 * exercises on one day still count once.
 */
function Explanation({ movement }: { movement: CompetitionLift }) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View
      style={[styles.panel, { borderRadius: cornerRadius.M, backgroundColor: colors.bgElevatedSecondary }]}
    >
      <SvgIcon type="book-open" size={48} semanticColor="labelElevatedPrimary" />
      <BodyText3 semanticColor="labelElevatedPrimary" style={styles.text}>
        In Tovrin’s new exercise system, each movement container can have multiple different exercises within
        it. A 2x frequency means you’re doing {movement}-related movements 2x per week, even though you might
        be doing more than one exercise on those days.
      </BodyText3>
    </View>
  )
}

/**
 * The text takes the width that the icon leaves over and wraps there instead of running out of the
 * panel.
 */
const styles = StyleSheet.create({
  content: { gap: spacing.m },
  choices: { gap: spacing.s },
  panel: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.m },
  text: { flex: 1 },
})
