/*
 * Shows the accessories of one block kind's week, lets the lifter rearrange them and stores the
 * result. A stored layout is looked up by days per week and block name; without one, the system's
 * default from the graph data is used. Either is turned into items for the graph and the totals.
 * Changes aren't kept in local state: they go to the program document, and the section shows them
 * once the store has them.
 */
import Animated from 'react-native-reanimated'
import { selectProgram } from '#/program/documents/programDocuments'
import { deleteField } from '#/state/firebase/client'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { fadeIn } from '#/ui/fadeIn'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { useBlockContext } from '../BlockProvider'
import { toItems, type CustomAccessoryLayout } from '../graphs/accessories/accessoryWeek'
import { Graph } from '../graphs/accessories/Graph'
import { TotalsSection } from '../graphs/accessories/TotalsSection'
import { useGraphData } from '../graphData/useGraphData'
import { savePreferences } from '../savePreferences'
import { useProgramDetails } from '../settings/preferences'

/**
 * The dotted name points to a single entry, so layouts for other day counts and blocks stay as
 * they are. Passing deleteField() as the layout removes the entry, after which the section falls
 * back to the system's default.
 */
const saveLayout = (key: string, layout: unknown) =>
  savePreferences('accessories', {
    'program/volumeData': { [`customAccessoryFrequency.${key}`]: layout },
  })

const POWERBUILDING_NOTICE =
  'Powerbuilding accessories change week to week based on a variety of factors and cannot be edited manually - if you would like full control over accessory lifts consider using the "Powerlifting" program option instead which allows you to add, delete, or move accessory lifts around in your week.'

/** The accessories of the next block's week: those of the system, until the lifter changes them. */
export function AccessoriesSection() {
  const { blockType, formattedBlockType } = useBlockContext()
  // The program data may not be there yet; the empty fallbacks let the hooks and the graph below
  // run regardless.
  const { programIndex, trainingDays = {}, trainingDaysPerWeek } = useProgramDetails().userProgramData ?? {}
  const { updatedAccessoryDaysSystemDefault } = useGraphData(blockType)
  // Four days in a strength block give "4DayStrength". Saving builds its key from layout.days
  // instead, which must therefore have the form "4Day" for the layout to be found here again.
  const key = `${trainingDaysPerWeek}Day${formattedBlockType}`
  const ownLayout = useTypedSelector(
    state => selectProgram(state).volumeData?.customAccessoryFrequency?.[key],
  ) as CustomAccessoryLayout | undefined
  // The lifter's layout replaces the default as a whole; the two aren't merged.
  const items = toItems(ownLayout ?? updatedAccessoryDaysSystemDefault, trainingDays)
  // "Restore Default" appears only while an own layout exists, and the totals only when at least
  // one item has a code.
  return (
    <Animated.View style={[fadeIn, { gap: spacing.m }]}>
      <HorizontalLine />
      <Row justifyContent="space-between" style={{ minHeight: 42 }}>
        <HeaderText3 role="heading">Accessories</HeaderText3>
        {ownLayout && (
          <FadeTransitionView>
            <Button variant="text" size="medium" onPress={() => void saveLayout(key, deleteField())}>
              Restore Default
            </Button>
          </FadeTransitionView>
        )}
      </Row>
      {programIndex === 1 && <BodyText3 semanticColor="error">{POWERBUILDING_NOTICE}</BodyText3>}
      <Graph
        items={items}
        trainingDays={trainingDays}
        onChange={layout => void saveLayout(`${layout.days}${formattedBlockType}`, layout)}
      />
      {items.some(({ code }) => code) && <TotalsSection items={items} />}
    </Animated.View>
  )
}
