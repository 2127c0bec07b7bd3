/*
 * Owns the two pieces of state that the flow keeps itself, the chosen page and wasSkipped, and
 * derives the rest from the route's params and the stored data. The selected blocks determine the
 * list of pages, and the position of the active page in it drives the progress bar, the back step
 * and the next step. Pages get no props for this but read state and events from FlowProviders.
 * Once a page has stored a split, onNext puts its key in the route, and from then on the flow
 * works on the stored split.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState, type ReactElement } from 'react'
import { isBlockType, type BlockType } from '#/model/weekCode'
import type { MainRoutes } from '#/navigation/routes'
import { MainContainer } from '#/ui/layout/MainContainer'
import { AddExerciseButton } from '../structure/AddExerciseButton'
import { useBlocksWithMicrocycle } from '../useBlocksWithMicrocycle'
import { useMicrocycle } from '../useMicrocycle'
import { AdjustVolume } from './blocks/AdjustVolume'
import { AssignToBlock } from './blocks/AssignToBlock'
import { SkipButton } from './buttons'
import { FlowHeader } from './FlowHeader'
import { FlowPager } from './FlowPager'
import { FlowProviders, type TrainingSplitFlowEvents } from './FlowProviders'
import { TrainingSplit } from './form/TrainingSplit'
import { getPages, type FlowPage } from './pages'
import { ChangeTrainingCycle } from './planning/ChangeTrainingCycle'
import { Planning } from './planning/Planning'
import { Structure } from './Structure'
import { Summary } from './Summary'
import { usePageBack } from './usePageBack'

/** Makes a training split, or changes one, and gives it to blocks with their weekly sets. */
export default function TrainingSplitFlowScreen({
  navigation,
  route: { params },
}: NativeStackScreenProps<MainRoutes, 'TrainingSplitFlowScreen'>) {
  // The params are of one type at a time, so at most one of key and copy is set. With neither, the
  // flow starts on a new split.
  const microcycleKey = params?.type === 'key' ? params.microcycleKey : undefined
  const copy = params?.type === 'duplicate-microcycle' ? params.microcycle : undefined
  const stored = useMicrocycle(microcycleKey)
  // Runs with or without a key, since React needs the same hooks in the same order on each render.
  const selectedBlocks = useBlocksWithMicrocycle(microcycleKey ?? '')
  // Becomes true only by skipping on the AssignToBlock page, and false again when that page's Next
  // is pressed. Summary chooses its button by it.
  const [wasSkipped, setWasSkipped] = useState(false)
  const [chosenPage, setPage] = useState<FlowPage>('TrainingSplit')

  const pages = getPages(selectedBlocks)
  // A block's page goes when the server refuses the split for it.
  const activePage = pages.includes(chosenPage) ? chosenPage : 'AssignToBlock'
  // Counted from zero, hence the + 1 in the progress: the second of five pages has index 1 and
  // gives (1 + 1) / 5, or 40%.
  const index = pages.indexOf(activePage)
  // Shared by the header's back button and usePageBack, so both go the same way: to the previous
  // page, or out of the screen from the first one.
  const stepBack = () => (index > 0 ? setPage(pages[index - 1]!) : navigation.goBack())
  usePageBack(index > 0, stepBack)

  const events: TrainingSplitFlowEvents = {
    // The params change before the page does, so the next page can find the split by its key. The
    // chosenPage here is the one from the render that made this handler: if a save started on
    // TrainingSplit and the page is Structure by the time it ends, the two differ and Structure
    // stays. On the last page there is no following entry and the current page is kept.
    onNext: next => {
      if (next) navigation.replaceParams({ type: 'key', ...next })
      // After a write the lifter may have gone elsewhere.
      setPage(current => (current === chosenPage ? (pages[index + 1] ?? current) : current))
    },
    setPage,
    setWasSkipped,
    onFinish: () => navigation.goBack(),
  }
  // Passes over all block pages that are left. Skipping from a block's page leaves wasSkipped
  // alone, because the blocks have been assigned by then.
  const skip = () => {
    if (activePage === 'AssignToBlock') setWasSkipped(true)
    setPage('Summary')
  }
  return (
    <FlowProviders
      state={{ microcycleKey, microcycle: stored ?? copy, isDuplicate: !!copy, selectedBlocks, wasSkipped }}
      events={events}
    >
      <MainContainer>
        <FlowHeader
          onBack={stepBack}
          progress={`${((index + 1) / pages.length) * 100}%`}
          rightComponent={getHeaderButton(activePage, microcycleKey, skip)}
        />
        <FlowPager pages={pages} activePage={activePage} renderPage={renderPage} />
      </MainContainer>
    </FlowProviders>
  )
}

/**
 * Structure offers the exercise button only once there is a key to add to; without one it falls
 * through to the last line and gets null, like the pages that can't be skipped.
 */
function getHeaderButton(page: FlowPage, microcycleKey: string | undefined, skip: () => void) {
  if (page === 'Structure' && microcycleKey)
    return <AddExerciseButton key="add-exercise" programName={microcycleKey} />
  return page === 'AssignToBlock' || isBlockType(page) ? <SkipButton key="skip" onPress={skip} /> : null
}

const renderPage = (page: FlowPage) => (isBlockType(page) ? <AdjustVolume block={page} /> : ownPages[page])

/**
 * The elements are made once, so a new render of the screen hands React the same objects, and
 * pages update through their contexts and hooks. The Record type makes the compiler ask for an
 * entry when a page that isn't a block is added to FlowPage.
 */
const ownPages: Record<Exclude<FlowPage, BlockType>, ReactElement> = {
  TrainingSplit: <TrainingSplit />,
  Structure: <Structure />,
  AssignToBlock: <AssignToBlock />,
  Summary: <Summary />,
  Planning: <Planning />,
  ChangeTrainingCycle: <ChangeTrainingCycle />,
}
