/*
 * Shows the pages that follow a finished block, in one of two flows. With the newer engine there
 * is a single page that leads home; otherwise the review is followed by a page for each lift and a
 * text on the next block. Program, weeks and blocks come from the store, while the stress history
 * is read separately and arrives after the first render. On opening, the screen also removes the
 * check-in from the navigation stack.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { CommonActions } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { isNewerEngine } from '#/model/engines'
import { calculateStressIndex, type StressIndex } from '#/engine/stressIndex'
import type { MainLift } from '#/model/types'
import { openScreen } from '#/navigation/openScreen'
import type { MainRoutes } from '#/navigation/routes'
import { selectProgram, selectProgramData } from '#/program/documents/programDocuments'
import { readStressHistory } from '#/program/week/volumeSnapshot'
import { logError } from '#/state/errors'
import { useTypedSelector } from '#/state/store'
import { BodyText1, HeaderText3 } from '#/theme/Text'
import { Step } from '#/ui/headers/Step'
import { Footer } from '#/ui/layout/Footer'
import { MainContainer } from '#/ui/layout/MainContainer'
import { NextButton } from '../../steps/NextButton'
import { StepFlow } from '../../steps/StepFlow'
import { ReviewAndAdjustmentCard } from './ReviewAndAdjustmentCard'
import { getStressTrend } from './stressTrend'
import { introduceNextBlock } from './transitionTexts'

const LIFT_PAGES: readonly [lift: MainLift, title: string][] = [
  ['squat', 'Squat'],
  ['bench', 'Bench'],
  ['deadlift', 'Deadlift'],
]
/**
 * Kept apart from the other lifts because only a powerbuilding program gets this page, as the last
 * of its lift pages.
 */
const PULLING_PAGE: (typeof LIFT_PAGES)[number] = ['upperPull', 'Upper Pulling']

const goHome = () => openScreen('DashboardTab')

type ScreenProps = NativeStackScreenProps<MainRoutes, 'EndOfBlockScreen'>

/** Looks back on a finished block and ahead to the next one, which stands already. */
export default function EndOfBlockScreen({ navigation, route }: ScreenProps) {
  const { currentBlock } = route.params
  useClosedCheckin({ navigation, route })
  const programData = useTypedSelector(selectProgramData)
  const volumeData = useTypedSelector(state => selectProgram(state).volumeData)
  const weeks = useTypedSelector(({ firestore }) => firestore.ordered.programWeeks) ?? []
  // Blocks are keyed by number: after block 3 this reads Block4. It is undefined until the blocks
  // are loaded.
  const next = useTypedSelector(({ firestore }) => firestore.data.programBlocks?.[`Block${currentBlock + 1}`])
  const history = useStressHistory()

  const isNewer = isNewerEngine(programData)
  const isPowerbuilding = programData?.programIndex === 1
  // Powerbuilding blocks keep their landmarks one level deeper, under programVolume. While there
  // are none, the lift pages are left out and the flow goes from the review straight to the next
  // block.
  const landmarks = isPowerbuilding ? next?.volumeData?.programVolume : next?.volumeData
  const liftPages = isPowerbuilding ? [...LIFT_PAGES, PULLING_PAGE] : LIFT_PAGES
  // One index for the current volume serves all lift pages; getStressTrend sets it against the
  // history for the lift of each page.
  const stress = calculateStressIndex(volumeData)
  return (
    <MainContainer>
      {isNewer ? (
        // They have seen their next block at the check-in's end.
        <StepFlow onClose={goHome}>
          <BlockReviewCard onStartPress={goHome} />
        </StepFlow>
      ) : (
        <StepFlow onClose={goHome}>
          <BlockReviewCard />
          {landmarks &&
            liftPages.map(([lift, title]) => (
              <ReviewAndAdjustmentCard
                key={lift}
                title={title}
                stress={getStressTrend(history, stress, lift)}
                landmarks={landmarks[lift]}
              />
            ))}
          <YourNextBlockCard description={introduceNextBlock(weeks, currentBlock)} onLetsGoPress={goHome} />
        </StepFlow>
      )}
      <Footer />
    </MainContainer>
  )
}

/** The check-in that has opened the screen is done: the device's back button must not lead into it. */
function useClosedCheckin({ navigation, route }: ScreenProps) {
  // An effect event sees the current navigation and route without being a dependency, so the
  // effect below can run on opening alone and still not use stale values.
  const closeCheckin = useEffectEvent(() =>
    navigation.dispatch(state => {
      // Base stays so that the back button has somewhere to lead. A stack of Base, check-in and
      // this screen becomes Base and this screen. The index has to be set anew, to 1 here, because
      // the old one would point past the end.
      const routes = state.routes.filter(({ name, key }) => name === 'Base' || key === route.key)
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 })
    }),
  )
  useEffect(() => closeCheckin(), [])
}

const SHOWN_DAYS = 11

/**
 * Starts with an empty list, which the trends must cope with until the read is done. If the read
 * fails, the error is logged and the list stays empty, so the rest of the screen still works.
 */
function useStressHistory(): StressIndex[] {
  const [history, setHistory] = useState<StressIndex[]>([])
  useEffect(() => {
    readStressHistory(SHOWN_DAYS).then(setHistory, (error: unknown) => logError(error, 'stress history'))
  }, [])
  return history
}

/** In larger text "congratulations" would break. */
const LARGEST_SCALE = 1.5

/** Without `onStartPress` the next page comes. */
const BlockReviewCard = ({ onStartPress }: { onStartPress?: () => void }) => (
  <Step
    title="Block Review"
    subtitle="Block Review"
    footer={<NextButton onPress={onStartPress}>Start Next Block</NextButton>}
  >
    <HeaderText3 textAlign="center" maxFontSizeMultiplier={LARGEST_SCALE}>
      {'You just finished a block, \ncongratulations!'}
    </HeaderText3>
    <BodyText1 textAlign="center">
      Your next block is planned but feel free to review the week and if you want to make any changes re-take
      this end of block check-in.
    </BodyText1>
  </Step>
)

interface YourNextBlockCardProps {
  description: string
  onLetsGoPress: () => void
}

/**
 * The last page of the longer flow. No page follows it, so its button needs a handler of its own
 * instead of moving on.
 */
const YourNextBlockCard = ({ description, onLetsGoPress }: YourNextBlockCardProps) => (
  <Step
    title="Your Next Block"
    subtitle="Looking Forward"
    footer={
      <NextButton size="normal" leftIcon="trophy" onPress={onLetsGoPress}>
        Let’s Go
      </NextButton>
    }
  >
    <BodyText1>{description}</BodyText1>
  </Step>
)
