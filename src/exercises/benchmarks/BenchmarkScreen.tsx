/*
 * Keeps a draft of two benchmarks for one exercise and block, and stores it only when the lifter
 * saves. The draft starts from the pair in the route's parameters, or from the block's usual one,
 * and each change to the first benchmark is checked against the second. The rules for that come
 * from `benchmarks.ts`, while this screen turns them into disabled options, a warning and the
 * record that is dispatched.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState, type ComponentProps } from 'react'
import type { MainRoutes } from '#/navigation/routes'
import { updateBenchmark } from '#/program/exercises/maxes'
import { useAppDispatch } from '#/state/store'
import { BodyText2, BodyText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { Row } from '#/ui/layout/Row'
import { Spacer } from '#/ui/layout/Spacer'
import { capitalizeFullString } from '#/ui/text/capitalize'
import { BenchmarkChip } from './BenchmarkChip'
import {
  canFollow,
  chooseFirst,
  firstBenchmarkData,
  isValidBenchmarkBlock,
  readChoice,
  readCode,
  secondBenchmarkData,
} from './benchmarks'

/** Lets the lifter choose the heavy sets that an exercise has before its working sets in one type of block. */
export default function BenchmarkScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'BenchmarkScreen'>) {
  const { shortcode, exerciseName, block, previousBenchmark } = route.params
  // The check also narrows the type, so that the calls below can take `block` without a cast.
  if (!isValidBenchmarkBlock(block)) throw new Error('Unknown workout block')
  const dispatch = useAppDispatch()
  // The parameters are read on the first render only; later the draft changes through the chips
  // and the reset alone.
  const [choice, setChoice] = useState(() => readChoice(block, previousBenchmark))
  const { first, second } = choice
  // Null when there is no second benchmark. The warning below and the saved pair both rely on
  // that.
  const secondBenchmark = readCode(second)

  async function save() {
    // In the draft "NONE" is a code like any other, but the record holds null for it.
    const pair = { firstBenchmark: readCode(first), secondBenchmark }
    await dispatch(updateBenchmark({ exerciseID: shortcode, block, ...pair }))
    // The lifter may have left while the update ran, and going back then would close whichever
    // screen is in front. If the update rejects, this line isn't reached and the screen stays
    // open.
    if (navigation.isFocused()) navigation.goBack()
  }

  // A new first benchmark goes through `chooseFirst`, which drops a second one that can't follow
  // it: with 3@8 chosen second, changing the first to 5@9 leaves "NONE". The second row needs no
  // such step, because its unsuitable options are disabled. The reset calls `readChoice` without a
  // stored pair, which gives 1@8 and "NONE" for strength; it changes the draft alone, so it still
  // has to be saved.
  return (
    <MainContainer backgroundColor="surfaceContainerHigh">
      <ModalScreenHeader
        title={`Update ${capitalizeFullString(block)} Benchmarks`}
        subtitle={`What sets will you primarily use before working sets on heavy training days for ${exerciseName}?`}
      />
      <MaterialScrollContainer backgroundColor="surfaceContainerHigh" gap="m">
        <BenchmarkRow
          type="Benchmark 1"
          data={firstBenchmarkData}
          selectedBenchmark={first}
          onSelectedBenchmarkChange={benchmark => setChoice(chooseFirst(benchmark, choice))}
        />
        <HorizontalLine />
        {secondBenchmark && (
          <MaterialCard backgroundColor="warningContainer">
            <BodyText3 semanticColor="onWarningContainer">
              Setting a second benchmark may potentially cause a daily stress index above the recommended
              threshold.
            </BodyText3>
          </MaterialCard>
        )}
        <BenchmarkRow
          type="Benchmark 2"
          data={secondBenchmarkData.map(option => ({
            ...option,
            isDisabled: !canFollow(first, option.benchmark),
          }))}
          selectedBenchmark={second}
          onSelectedBenchmarkChange={benchmark => setChoice({ first, second: benchmark })}
        />
        <Spacer height="s" />
        <Button variant="primary" size="medium" onPress={() => void save()}>
          Save Benchmarks
        </Button>
        <Button variant="text" size="medium" onPress={() => setChoice(readChoice(block))}>
          Reset to default
        </Button>
      </MaterialScrollContainer>
    </MainContainer>
  )
}

/** With large text the chip stands below the label. */
const BenchmarkRow = (chip: ComponentProps<typeof BenchmarkChip>) => (
  <Row justifyContent="space-between" style={{ flexWrap: 'wrap' }}>
    <BodyText2>{chip.type}</BodyText2>
    <BenchmarkChip {...chip} />
  </Row>
)
