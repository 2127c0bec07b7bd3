/*
 * Lists the lifter's training splits in two groups, drafts above finished ones, with a way to
 * start a new split and one to open the full list. The splits come as an object by key and are
 * turned into items that carry their key along, as the options button and the React lists need it.
 * Each row then looks up which blocks use its split.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { fullBlockNiceName } from '#/data/blockNames'
import { openScreen } from '#/navigation/openScreen'
import { countTrainingDays } from '#/programming/blockPreferences/dayRules'
import { Section } from '#/programming/volume/Section'
import { CreateMicrocycleCard, NewMicrocycleButton } from '#/splits/library/newSplit'
import { OptionsButton, type SplitListItem } from '#/splits/library/OptionsButton'
import { useBlocksWithMicrocycle } from '#/splits/useBlocksWithMicrocycle'
import { useMicrocycles } from '#/splits/useMicrocycle'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { ExplainedHeading } from './ExplainedHeading'

const EXPLANATION = {
  title: 'What are training splits?',
  subtitle: 'Training splits are how you organize your week, including exercise order, frequency, and type.',
  text: 'All of your training splits in one place. Create your own by starting with one of our preset frequencies and then making it your own.',
  page: '/post/what-are-training-splits',
}

/** The lifter's own training splits, unfinished ones first. */
export function TrainingSplits() {
  const items = Object.entries(useMicrocycles()).map(([key, microcycle]) => ({ key, microcycle }))
  // The two filters are exact opposites, so a split lands in one group and never in both.
  const drafts = items.filter(({ microcycle }) => microcycle.isDraft)
  const saved = items.filter(({ microcycle }) => !microcycle.isDraft)
  // The card for creating a split depends on finished splits alone. With one draft and nothing
  // saved, the lifter sees the draft, then that card, then the link to all splits; with no splits
  // at all, just the card.
  return (
    <Section>
      <Row justifyContent="space-between">
        <ExplainedHeading explanation={EXPLANATION}>Training Splits</ExplainedHeading>
        <NewMicrocycleButton />
      </Row>
      {drafts.length > 0 && <MicrocyclesSummaryRow microcycles={drafts} />}
      {saved.length > 0 ? <MicrocyclesSummaryRow microcycles={saved} /> : <CreateMicrocycleCard />}
      {items.length > 0 && <NewMesocycleButton />}
    </Section>
  )
}

/** Leads to all splits with their weeks. */
const NewMesocycleButton = () => (
  <Button
    variant="text"
    size="small"
    rightIcon="chevron-right"
    onPress={() => openScreen('MicrocyclesHomeScreen')}
    containerStyle={styles.all}
  >
    Training Splits
  </Button>
)

/**
 * The line is drawn before every item but the first, so three splits get two lines and a single
 * split gets none.
 */
const MicrocyclesSummaryRow = ({ microcycles }: { microcycles: readonly SplitListItem[] }) => (
  <View>
    {microcycles.map((item, index) => (
      <Fragment key={item.key}>
        {index > 0 && <HorizontalLine semanticColor="outlineVariant" />}
        <MicrocycleSummaryRowInfo item={item} />
      </Fragment>
    ))}
  </View>
)

function MicrocycleSummaryRowInfo({ item }: { item: SplitListItem }) {
  // The combined frequency is a string with one digit per lift, which the row spreads into
  // characters and joins again: "131" becomes "1/3/1". A frequency of two digits would be torn
  // apart, so each must stay below ten.
  const { programName, description, combinedFrequency, trainingDays } = item.microcycle
  // The lookup goes by the split's name, not by the key of the item. An empty result hides the
  // line about assigned blocks.
  const blocks = useBlocksWithMicrocycle(programName)
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <BodyText1 semanticColor="labelPrimary">{programName}</BodyText1>
        {description !== '' && (
          <BodyText3 numberOfLines={1} semanticColor="labelSecondary">
            {description}
          </BodyText3>
        )}
        <BodyText3 semanticColor="labelSecondary">
          {`${[...combinedFrequency].join('/')}  ·  ${countTrainingDays(trainingDays)} days/week`}
        </BodyText3>
        {blocks.length > 0 && (
          <BodyText3 semanticColor="success">
            Assigned to {blocks.map(fullBlockNiceName).join(', ')} Blocks
          </BodyText3>
        )}
      </View>
      <OptionsButton item={item} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingVertical: spacing.s },
  all: { alignSelf: 'center' },
  texts: { flex: 1, gap: spacing.xxs },
})
