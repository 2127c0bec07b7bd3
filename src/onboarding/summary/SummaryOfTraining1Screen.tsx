/*
 * Keeps the lifter company while the first program is made. Mounting the screen starts the work,
 * whose steps and position come back through the `signUpProgress` state and drive both the ring
 * and the step text. What leads on to the next screen is the ring reporting that it is full, not
 * the promise of the work. The carousel of reviews runs beside this with a state of its own.
 */
import { usePreventRemove } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { Carousel } from '#/ui/carousel/Carousel'
import { CarouselPageIndicators } from '#/ui/carousel/CarouselPageIndicators'
import { Header } from '#/ui/headers/Header'
import { Footer } from '#/ui/layout/Footer'
import { MainContainerWithBgImage } from '#/ui/layout/MainContainerWithBgImage'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { Spacer } from '#/ui/layout/Spacer'
import { CircularGradientProgress } from '#/ui/progress/CircularGradientProgress'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { AnimatedStepText } from '#/ui/text/AnimatedStepText'
import { generateFirstProgram } from './generateProgram'
import { Review, type ReviewProps } from './Review'

/**
 * Centre and radius share this number, so the circle runs from 0 to 208.266 on both axes.
 */
const RADIUS = 104.133

/**
 * The reviewer's name is also the React key of the page, so two reviews must not share one.
 */
const reviews: ReviewProps[] = [
  {
    stars: 5,
    body: 'I have been lifting for 15+ years. This app is fantastic when it comes to tracking your lifts, readiness, and proper weight calculation.',
    reviewer: 'Henrik S.',
  },
  {
    stars: 5,
    body: "After turning 30 and having a few injuries I can say I've gotten a little lazy in the gym. This app has helped me push and stay on track despite how I might feel that day.",
    reviewer: 'Tomás R.',
  },
  {
    stars: 5,
    body: 'As someone with undergraduate and graduate education in human nutrition, food, and exercise...This app does this so well in one at a great price.',
    reviewer: 'Amelia K.',
  },
]

/** Shows how the lifter's program is made. */
export function SummaryOfTraining1Screen() {
  const dispatch = useAppDispatch()
  // The ring shows the current step as reached: with four steps, index 1 gives 2 / 4 = 0.5 and
  // index 3 gives 1. Steps are empty at the start of each attempt, and the check for that avoids a
  // division by zero.
  const { steps, selectedIndex } = useTypedSelector(state => state.signUpProgress)
  const finish = useGoOnWhileShown()
  // `void` drops the promise, since an effect may return only a cleanup function or nothing.
  // Should the effect run twice, the second call joins the run in progress.
  useEffect(() => void dispatch(generateFirstProgram()), [dispatch])
  usePreventRemove(true, () => {}) // an answer that changed now would be half in the program

  return (
    <MainContainerWithBgImage backgroundImage="SummaryOfTraining">
      <Header />
      <ScrollContainer padding="none">
        <View style={styles.progress}>
          <ProgressRing done={steps.length ? (selectedIndex + 1) / steps.length : 0} onComplete={finish} />
          <AnimatedStepText steps={steps} selectedIndex={selectedIndex} style={styles.steps} />
        </View>
        <Spacer />
        <Reviews />
        <Spacer height="m" />
        <Footer />
      </ScrollContainer>
    </MainContainerWithBgImage>
  )
}

/** The app's root may take the screen away while its ring still fills. */
function useGoOnWhileShown() {
  const { goOn } = useStackNavigation()
  // A ref, because the callback has to read the value of the moment it is called, not of the
  // render that made it.
  const isShown = useRef(true)
  useEffect(() => {
    // Strict Mode runs effect, cleanup and effect again on the same ref; without this line it
    // would stay false and the screen would never go on.
    isShown.current = true
    return () => void (isShown.current = false)
  }, [])
  return () => {
    if (isShown.current) goOn()
  }
}

function ProgressRing({ done, onComplete }: { done: number; onComplete: () => void }) {
  // Passed as both gradient colours, which gives a ring of one plain colour.
  const { primary } = useAppTheme().colors
  const progress = useSharedValue(0)
  // 0 is set without animation, so a new attempt drops the ring straight back to empty; other
  // values are animated from wherever it stands.
  useEffect(() => progress.set(done && withTiming(done)), [done, progress])
  return (
    <CircularGradientProgress
      cx={RADIUS}
      cy={RADIUS}
      r={RADIUS}
      strokeWidth={12}
      color1={primary}
      color2={primary}
      progress={progress}
      onComplete={onComplete}
    />
  )
}

function Reviews() {
  const { primary, surfaceContainerHighest } = useAppTheme().colors
  // Shared by carousel and dots, so a swipe moves both, and kept here so that it renders only the
  // reviews anew.
  const [selectedIndex, setSelectedIndex] = useState(0)
  return (
    <View>
      <Carousel selectedIndex={selectedIndex} onSelectionChange={setSelectedIndex}>
        {reviews.map(review => (
          <Review key={review.reviewer} {...review} />
        ))}
      </Carousel>
      <CarouselPageIndicators
        pageCount={reviews.length}
        selectedIndex={selectedIndex}
        selectedColor={primary}
        defaultColor={surfaceContainerHighest}
        alignSelf="center"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  progress: { alignItems: 'center', gap: spacing.l },
  steps: { alignSelf: 'stretch', marginHorizontal: spacing.l },
})
