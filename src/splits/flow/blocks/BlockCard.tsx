/*
 * Draws a block type as a card with a selection mark and, below it, a panel with the split it
 * currently follows. The two parts get their data differently: isSelected comes from the parent,
 * while CurrentSplit looks up the block's stored preference by itself. The panel shows a named
 * split only in manual mode and otherwise the system's recommendations, with frequencies and days
 * taken from whichever source applies.
 */
import { Image, StyleSheet, View } from 'react-native'
import { getBlockOrMicrocycleValues, orvaneBlockNiceName } from '#/engine/split/blockValues'
import type { BlockType } from '#/model/weekCode'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText2, CaptionText, HeaderText5, LabelSmallText } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'
import { pictures } from '#/ui/pictures'
import { useMicrocycle } from '../../useMicrocycle'

/**
 * The card handles no presses; the list around it does.
 */
interface BlockCardProps {
  block: BlockType
  /** The split that is being assigned belongs to the block. */
  isSelected: boolean
}

/** A block type with what it trains by now. */
export function BlockCard({ block, isSelected }: BlockCardProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View
      style={[
        styles.card,
        {
          borderRadius: cornerRadius.XL,
          backgroundColor: colors.bgElevatedSecondary,
          borderColor: colors[isSelected ? 'primary' : 'tintMedium'],
        },
      ]}
    >
      <View style={styles.title}>
        <HeaderText5 style={styles.texts}>{orvaneBlockNiceName(block)}</HeaderText5>
        {isSelected ? (
          <SvgIcon type="check-rec" variant="filled" semanticColor="primary" />
        ) : (
          <SvgIcon type="unchecked" semanticColor="labelTertiary" />
        )}
      </View>
      <CurrentSplit block={block} />
    </View>
  )
}

/**
 * The ground is the panel's background colour, so that the panel can also be placed on other
 * surfaces than the card.
 */
interface CurrentSplitProps {
  block: BlockType
  ground?: SemanticColor
}

/** What a block type trains by now. */
export function CurrentSplit({ block, ground = 'fillQuaternary' }: CurrentSplitProps) {
  const { colors, cornerRadius } = useAppTheme()
  // Undefined while there is no program data or no preference for this block; the lines below all
  // allow for that.
  const preference = useTypedSelector(state => selectProgramData(state)?.orvaneBlockTypePreferences?.[block])
  const named = useMicrocycle(preference?.programName)
  // The name counts in manual mode only. In collaborative mode a programName in the preference is
  // ignored, and the panel shows System Recommendations with the label Modified above it. A manual
  // preference whose split isn't found is shown as the system's too.
  const split = preference?.mode === 'manual' ? named : undefined
  // The split's own values go before those of the preference, and the empty object covers a block
  // that has neither.
  const { frequencies, daysPerWeek } = getBlockOrMicrocycleValues(split ?? preference ?? {})
  // Read by position, so the order matters: [3, 2, 1] becomes Squat 3x, Bench 2x, Deadlift 1x.
  const [squat, bench, deadlift] = frequencies
  return (
    <View style={[styles.current, { borderRadius: cornerRadius.S, backgroundColor: colors[ground] }]}>
      {split ? (
        <Image source={pictures.microcycle} style={[styles.picture, { borderRadius: cornerRadius.XXS }]} />
      ) : (
        <Circle size={PICTURE_SIZE} semanticColor="primaryContainer">
          <SvgIcon type="clipboard-text" semanticColor="onPrimaryContainer" />
        </Circle>
      )}
      <View style={styles.texts}>
        {preference?.mode === 'collaborative' && (
          <LabelSmallText semanticColor="labelSecondary">Modified</LabelSmallText>
        )}
        <BodyText2>{split?.programName ?? 'System Recommendations'}</BodyText2>
        <CaptionText semanticColor="labelSecondary">
          Squat {squat}x, Bench {bench}x, Deadlift {deadlift}x
        </CaptionText>
        <CaptionText semanticColor="labelSecondary">{daysPerWeek} days/week</CaptionText>
      </View>
    </View>
  )
}

/**
 * Shared by the picture and the circle that takes its place, so the texts beside them start at the
 * same point. It has to stand above the styles, which read it as soon as the module loads.
 */
const PICTURE_SIZE = 48

/**
 * The card keeps its border of 2 whether selected or not and changes only the colour, so selecting
 * it doesn't move its content.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.sm, padding: spacing.m, borderWidth: 2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  current: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.sm },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  texts: { flex: 1 },
})
