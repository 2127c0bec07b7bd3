/*
 * Shows one set group as a card: a box with title and summary, and below it, once opened, the
 * graph and the adjustments. What is displayed comes from the surrounding
 * ProtocolsSetDataProvider, whose context the components here read for themselves, so the card has
 * to be rendered inside one. A tick goes the other way: changeUse works out the changed fields and
 * changeGroup from useSetGroup takes them.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LinearTransition } from 'react-native-reanimated'
import { useProtocolsSetDataContext } from '#/program/slots/ProtocolsSetDataProvider'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { ExpandButton } from '#/ui/buttons/ExpandButton'
import { InfoButton } from '#/ui/buttons/InfoButton'
import { AnimatedMaterialCard } from '#/ui/cards/MaterialCard'
import { CheckBox } from '#/ui/checks/CheckBox'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { Circle } from '#/ui/layout/Circle'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ExplainerSheet } from '#/ui/sheets/ExplainerSheet'
import { Adjustments } from './Adjustments'
import { ProtocolGraph } from './graph/ProtocolGraph'
import { changeUse, formatSetSummary } from './setGroupRules'
import { useSetGroup } from './useSetGroup'

/** One set group of a slot: whether it is done, and how. */
export function ProtocolSet({ notCustomizable = false }: { notCustomizable?: boolean }) {
  const { setsData } = useProtocolsSetDataContext()
  // Outlives unticking. The editor needs both isUsed and isExpanded, so it disappears when the
  // group is left out and is open again when the group is ticked once more.
  const [isExpanded, setExpanded] = useState(false)
  return (
    <AnimatedMaterialCard noShadow layout={LinearTransition} backgroundColor="fillQuaternary" gap="sm">
      <View style={styles.titleRow}>
        <SetTitle />
        {setsData.isUsed && !notCustomizable && (
          <ExpandButton isExpanded={isExpanded} onToggle={() => setExpanded(!isExpanded)} />
        )}
      </View>
      {setsData.isUsed && isExpanded && (
        <FadeTransitionView style={styles.editor}>
          <ProtocolGraph />
          <Adjustments />
        </FadeTransitionView>
      )}
    </AnimatedMaterialCard>
  )
}

/** What the group is, what its sets look like, and whether they are done. */
function SetTitle() {
  // With isCheckDisabled the title stands beside the box instead of being its caption, so the box
  // needs the title as its own accessibility label. Nothing in that branch calls changeGroup.
  const { title, usedByDefault, isCheckDisabled, setsData } = useProtocolsSetDataContext()
  // The box shows setsData.isUsed, while group holds the lifter's stored choices. changeUse needs
  // the latter to tell whether the preference still holds other values after the tick.
  const { group, changeGroup } = useSetGroup()
  return (
    <View style={styles.title}>
      {isCheckDisabled ? (
        // Only the box is dimmed: the group itself can be changed.
        <>
          <CheckBox isChecked={setsData.isUsed} disabled accessibilityLabel={title} />
          <TitleText />
        </>
      ) : (
        <CheckBox
          isChecked={setsData.isUsed}
          onChange={isWanted => changeGroup(changeUse(group, isWanted, usedByDefault))}
          caption={<TitleText />}
        />
      )}
    </View>
  )
}

function TitleText() {
  // usedByDefault has three states: undefined shows no mark, while true and false each show their
  // own. A plain truthiness check would drop the mark for false. The summary is left out for an
  // unused group.
  const { orvaneSet, title, usedByDefault, setsData } = useProtocolsSetDataContext()
  return (
    <View style={styles.texts}>
      <View style={styles.name}>
        <BodyText1 semanticColor="labelPrimary">{title}</BodyText1>
        {usedByDefault !== undefined && <DefaultMark isDefault={usedByDefault} />}
        {orvaneSet === 'workSet' && <MonotonyWarning />}
      </View>
      {setsData.isUsed && (
        <FadeTransitionView>
          <LabelMediumText semanticColor="labelSecondary">
            {formatSetSummary(setsData.baseReps, setsData.baseRpe)}
          </LabelMediumText>
        </FadeTransitionView>
      )}
    </View>
  )
}

/** Whether the program itself asks for the group. */
function DefaultMark({ isDefault }: { isDefault: boolean }) {
  // An outlined ring stands for a group that the program uses, a filled dot in the primary colour
  // for one that it leaves out.
  const { colors } = useAppTheme()
  return (
    <Circle
      size={8}
      style={
        isDefault
          ? { borderWidth: 1.5, borderColor: colors.labelSecondary }
          : { backgroundColor: colors.primary }
      }
    />
  )
}

function MonotonyWarning() {
  // The sheet is opened through its handle and not by state. The handle is null until the sheet is
  // mounted, hence the optional call in onPress.
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <InfoButton
        noMargin
        iconSize="small"
        iconColor="labelSecondary"
        outerContainerStyle={styles.info}
        accessibilityLabel="Training Monotony Warning"
        onPress={() => sheet.current?.expand()}
      />
      <ExplainerSheet
        ref={sheet}
        title="Training Monotony Warning"
        subtitle="Consider varying your training stimulus for optimal adaptation."
      >
        Training monotony may increase with lower rep ranges. Default rep ranges are provided in higher reps
        to reduce risk of overuse.
      </ExplainerSheet>
    </>
  )
}

/**
 * The title may shrink, so that a long one leaves the ExpandButton its place. The minimum height
 * holds for rows without that button too.
 */
const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 35 },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  texts: { flexShrink: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  // Higher than the title's line, which stays as it is.
  info: { marginVertical: -6 },
  editor: { gap: spacing.s },
})
