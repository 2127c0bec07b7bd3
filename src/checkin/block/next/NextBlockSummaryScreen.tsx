/*
 * Introduces the block after the finished one with its name, its place in the program, its
 * features and a description. The name and texts follow from the block's type, the place from the
 * program's blocks and dates in the store. Nothing can be changed here, so it needs no
 * `ReadinessStateProvider`, just the store that `useNextBlock` reads.
 */
import { StyleSheet, View } from 'react-native'
import type { BlockType } from '#/model/weekCode'
import { selectProgram, selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1, HeaderText1, LabelMediumText } from '#/theme/Text'
import { Card } from '#/ui/cards/Card'
import { Label } from '#/ui/chips/Label'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { countWeeks, getEndDate } from './blockChange'
import { BLOCK_TEXTS } from './blockTexts'
import { useNextBlock } from './ReadinessStateProvider'
import { ValueCard, ValueSecondaryText, ValueText } from './ValueCard'

/** In larger text a block's name would break inside the word. */
const LARGEST_SCALE = 1.3

interface NextBlockSummaryScreenProps {
  /** Of the finished block, counted from 0. */
  currentBlockNumber: number
}

/** What the next block is for, and how far the program will be at its end. */
export function NextBlockSummaryScreen({ currentBlockNumber }: NextBlockSummaryScreenProps) {
  // Takes the number of the finished block, as the hook adds 1 itself. `BlockPlace` below expects
  // the next block's number and gets the 1 added here.
  const { block } = useNextBlock(currentBlockNumber)
  return (
    <>
      <View>
        <Label variant="grey" size="small">
          Upcoming Block
        </Label>
        <HeaderText1 role="heading" maxFontSizeMultiplier={LARGEST_SCALE}>
          {capitalizeFirstLetter(block)}
        </HeaderText1>
      </View>
      <BlockPlace blockNumber={currentBlockNumber + 1} />
      <SummaryCard block={block} />
      <DescriptionBlock block={block} />
    </>
  )
}

/**
 * `blockNumber` counts from 0 and is shown from 1: after finished block 2 of 5 it is 3, and the
 * card reads 4/5.
 */
function BlockPlace({ blockNumber }: { blockNumber: number }) {
  // Until the blocks are there the list is empty, and the cards show a total of 0 and 0 weeks.
  const blocks = useTypedSelector(({ firestore }) => firestore.ordered.programBlocks) ?? []
  const program = useTypedSelector(state => selectProgram(state).cycleStructure)
  const timeZone = useTypedSelector(state => selectProgramData(state)?.timezone)
  // Counts from the program's start, not just this block: lengths of 4, 5, 4, 3 and 1 with block
  // number 3 give 16.
  const weeks = countWeeks(blocks, blockNumber)
  // Without a start date there is no end to work out, and its card is left out.
  const end = program?.startDate ? getEndDate(program, weeks, timeZone) : undefined
  return (
    <View style={styles.values}>
      <ValueCard label="Phase">
        <ValueText>
          {blockNumber + 1}
          <ValueSecondaryText>/{blocks.length}</ValueSecondaryText>
        </ValueText>
      </ValueCard>
      <ValueCard label="Weeks">
        <ValueText>{weeks}</ValueText>
      </ValueCard>
      {end && (
        <ValueCard label="Approx. End">
          <ValueText>
            <ValueSecondaryText>{end.month}</ValueSecondaryText> {end.day}
          </ValueText>
        </ValueCard>
      )}
    </View>
  )
}

/**
 * Matched to a block's features by position. A block with a fourth feature needs a fourth icon
 * here, or taking the pair apart below throws. The names also serve as React keys, so they must
 * differ.
 */
const FEATURE_ICONS: readonly [IconName, IconVariant][] = [
  ['string-integer', 'filled'],
  ['bicep', 'filled'],
  ['graph-3', 'gestalt'],
]

const SummaryCard = ({ block }: { block: BlockType }) => (
  <Card>
    {BLOCK_TEXTS[block].features.map((feature, index) => {
      const [icon, iconVariant] = FEATURE_ICONS[index]!
      return <SummaryRow key={icon} icon={icon} iconVariant={iconVariant} {...feature} />
    })}
  </Card>
)

/**
 * Title and description are spread in from a feature of `BLOCK_TEXTS`, so the field names have to
 * agree.
 */
interface SummaryRowProps {
  icon: IconName
  iconVariant: IconVariant
  title: string
  description: string
}

const SummaryRow = ({ icon, iconVariant, title, description }: SummaryRowProps) => (
  <View style={styles.feature}>
    <SvgIcon type={icon} variant={iconVariant} size={24} semanticColor="labelPrimary" />
    <View style={styles.texts}>
      <BodyText1>{title}</BodyText1>
      <LabelMediumText semanticColor="labelSecondary">{description}</LabelMediumText>
    </View>
  </View>
)

/**
 * The text itself is the key, so a block's paragraphs must differ from one another.
 */
const DescriptionBlock = ({ block }: { block: BlockType }) =>
  BLOCK_TEXTS[block].paragraphs.map(paragraph => <BodyText1 key={paragraph}>{paragraph}</BodyText1>)

const styles = StyleSheet.create({
  values: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  feature: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  texts: { flex: 1, gap: spacing.xxs },
})
