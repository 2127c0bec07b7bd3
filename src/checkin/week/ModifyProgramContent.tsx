/*
 * Draws the last page of a check-in without a block change: a list of things to modify, with "No
 * changes" on top. Ticks live in the check-in's answers, not here; each press hands a whole new
 * `programModifiers` to `change`, and the page is drawn from what comes back. Whether anything is
 * ticked decides both the "No changes" row and the footer, so the button can't disagree with the
 * list.
 */
import { isNewerEngine } from '#/model/engines'
import { StyleSheet, View } from 'react-native'
import { selectProgramData } from '#/program/documents/programDocuments'
import type { ProgramModifier } from '#/state/slices/endOfWeekSheet'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, ButtonMediumText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { MaterialCheckBox } from '#/ui/checks/MaterialCheckBox'
import { Step } from '#/ui/headers/Step'
import { NextButton } from '../steps/NextButton'
import type { CheckinControl } from './checkinAnswers'

interface ModifyProgramContentProps {
  /**
   * Shared with the pages before this one, so ticks outlast a step back.
   */
  control: CheckinControl
  /** In a peaking week. */
  isTrainingDaysDisabled: boolean
  /**
   * Its promise keeps the button busy, so a second press can't submit the week again meanwhile.
   */
  onCompleteWeek: () => Promise<void>
  /**
   * Called only while at least one modifier is true.
   */
  onModifyProgram: () => void
}

/**
 * Names every modifier, even those without a row such as `program`, so that choosing "No changes"
 * leaves none of them set. The `Record` type makes a new modifier a compile error until it is
 * added here.
 */
const noChanges: Record<ProgramModifier, boolean> = {
  trainingDays: false,
  weaknesses: false,
  technique: false,
  pbFocus: false,
  program: false,
}

/** What can be changed in this program. */
function useModifiers(isTrainingDaysDisabled: boolean) {
  const program = useTypedSelector(selectProgramData)
  const isPowerbuilding = program?.programIndex === 1
  // Training days are offered only where one week's layout holds for all blocks, which is taken to
  // be so for the engines that aren't newer.
  const hasOneWeekForAllBlocks = !isNewerEngine(program)
  const modifiers: { name: ProgramModifier; label: string; isOffered: boolean }[] = [
    { name: 'technique', label: 'Competition Lifting Styles', isOffered: true },
    {
      name: 'trainingDays',
      label: 'Training Days',
      isOffered: hasOneWeekForAllBlocks && !isTrainingDaysDisabled,
    },
    { name: 'pbFocus', label: 'Powerbuilding Ratios & Focuses', isOffered: isPowerbuilding },
    { name: 'weaknesses', label: 'Weaknesses', isOffered: !isPowerbuilding },
  ]
  // Two or three rows remain: lifting styles, training days if allowed, and either the
  // powerbuilding focuses or the weaknesses, never both.
  return modifiers.filter(({ isOffered }) => isOffered)
}

/** The check-in's end: the program goes on as it is, or some of its questions are asked again. */
export function ModifyProgramContent({
  control: { answers, change },
  isTrainingDaysDisabled,
  onCompleteWeek,
  onModifyProgram,
}: ModifyProgramContentProps) {
  const { programModifiers } = answers
  const modifiers = useModifiers(isTrainingDaysDisabled)
  // Derived from the ticks instead of stored: ticking Training Days makes this false, and
  // unticking it again makes it true without a press on "No changes". It looks at all the
  // modifiers, including ones that aren't offered at the moment.
  const isUnchanged = !Object.values(programModifiers).includes(true)
  return (
    <Step
      title="Modify Program?"
      subtitle="Training Adjustments"
      footer={
        isUnchanged ? (
          <NextButton leftIcon="check" showLoading onPress={onCompleteWeek}>
            Complete Week
          </NextButton>
        ) : (
          <NextButton leftIcon="wrench" onPress={onModifyProgram}>
            Modify Program
          </NextButton>
        )
      }
    >
      <BodyText1>
        Do you need to change your lifting styles, training days, or focus? We recommend only changing this
        after a deload week.
      </BodyText1>
      <View style={styles.options}>
        <OptionRow
          status={isUnchanged ? 'checked' : 'unchecked'}
          disabled={isUnchanged}
          onPress={() => change({ programModifiers: noChanges })}
        >
          No changes
        </OptionRow>
        {modifiers.map(({ name, label }) => (
          <OptionRow
            key={name}
            status={programModifiers[name] ? 'checked' : 'unchecked'}
            onPress={() =>
              change({ programModifiers: { ...programModifiers, [name]: !programModifiers[name] } })
            }
          >
            {label}
          </OptionRow>
        ))}
      </View>
    </Step>
  )
}

interface OptionRowProps {
  status: 'checked' | 'unchecked'
  /**
   * Set on "No changes" while it is checked: it can't be unticked by itself, only by ticking
   * something else.
   */
  disabled?: boolean
  onPress: () => void
  children: string
}

/**
 * The whole row is the checkbox, for touch and for screen readers; the drawn box inside is hidden
 * from both and only shows the status.
 */
function OptionRow({ status, disabled = false, onPress, children }: OptionRowProps) {
  const { colors, cornerRadius, shadows } = useAppTheme()
  const isChecked = status === 'checked'
  // The box takes this pair the other way round, its ground in the text's color and its tick in
  // the row's, so it stands out in either state.
  const [fill, content] = isChecked
    ? (['inverseSurface', 'inverseOnSurface'] as const)
    : (['bgTertiary', 'onSurface'] as const)
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.option,
        shadows.containerFaint,
        { borderRadius: cornerRadius.M, backgroundColor: colors[fill] },
      ]}
    >
      <ButtonMediumText semanticColor={content} style={styles.label}>
        {children}
      </ButtonMediumText>
      <View aria-hidden style={styles.mark}>
        <MaterialCheckBox disabled status={status} backgroundColor={content} iconColor={fill} />
      </View>
    </Touchable>
  )
}

/**
 * Without `pointerEvents: 'none'` on the mark, a tap on the box could end there and never reach
 * the row.
 */
const styles = StyleSheet.create({
  options: { gap: spacing.s },
  option: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
  label: { flex: 1 },
  mark: { pointerEvents: 'none' },
})
