import { View } from 'react-native'
import { selectProgram } from '#/program/documents/programDocuments'
import { deleteField } from '#/state/firebase/client'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { Row } from '#/ui/layout/Row'
import { useBlockContext } from '../BlockProvider'
import { toItems, type CustomAccessoryLayout } from '../graphs/accessories/accessoryWeek'
import { Graph } from '../graphs/accessories/Graph'
import { TotalsSection } from '../graphs/accessories/TotalsSection'
import { useGraphData } from '../graphData/useGraphData'
import { savePreferences } from '../savePreferences'
import { useProgramDetails } from '../settings/preferences'

const saveLayout = (key: string, layout: unknown) =>
  savePreferences('accessories', {
    'program/volumeData': { [`customAccessoryFrequency.${key}`]: layout },
  })

/** The accessories of the next block's week: those of the system, until the lifter changes them. */
export function AccessoriesSection() {
  const { blockType, formattedBlockType } = useBlockContext()
  const { programIndex, trainingDays = {}, trainingDaysPerWeek } = useProgramDetails().userProgramData ?? {}
  const { updatedAccessoryDaysSystemDefault } = useGraphData(blockType)
  const key = `${trainingDaysPerWeek}Day${formattedBlockType}`
  const ownLayout = useTypedSelector(
    state => selectProgram(state).volumeData?.customAccessoryFrequency?.[key],
  ) as CustomAccessoryLayout | undefined
  if (programIndex === 1) return <PowerbuildingNotice />

  const items = toItems(ownLayout ?? updatedAccessoryDaysSystemDefault, trainingDays)
  return (
    <View style={{ gap: spacing.m }}>
      <Row justifyContent="space-between" style={{ minHeight: 42 }}>
        <Title />
        {ownLayout && (
          <FadeTransitionView>
            <Button variant="text" size="medium" onPress={() => void saveLayout(key, deleteField())}>
              Restore Default
            </Button>
          </FadeTransitionView>
        )}
      </Row>
      <Graph
        items={items}
        trainingDays={trainingDays}
        onChange={layout => void saveLayout(`${layout.days}${formattedBlockType}`, layout)}
      />
      {items.some(({ code }) => code) && <TotalsSection items={items} />}
    </View>
  )
}

const Title = () => <HeaderText3 role="heading">Accessories</HeaderText3>

const PowerbuildingNotice = () => (
  <View style={{ gap: spacing.s }}>
    <Title />
    <BodyText3 semanticColor="error">
      Powerbuilding accessories change week to week based on a variety of factors and cannot be edited
      manually - if you would like full control over accessory lifts consider using the “Powerlifting” program
      option instead which allows you to add, delete, or move accessory lifts around in your week.
    </BodyText3>
  </View>
)
