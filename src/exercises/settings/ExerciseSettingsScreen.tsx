/*
 * The screen joins two sources for one exercise ID: the record with the lifter's settings, which
 * may not be there yet, and the catalogue entry with video, cues and description, which may not
 * exist. Sections appear according to what each source holds, and those that need a full record
 * wait for isKnown. When the screen is opened during a swap, it also offers to take the exercise,
 * through SelectExercise and its dialog.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { findExercise, isCustomExercise } from '#/data/exercises/catalogue'
import type { MainRoutes, SwapType } from '#/navigation/routes'
import { selectOpenDay } from '#/program/day/openDay'
import { useExerciseSettings, useUpdateFirebaseExercise } from '#/program/exercises/exerciseSettings'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText2, HeaderText3, OverlineText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { CloseButton } from '#/ui/buttons/CloseButton'
import { AndroidStatusBarOffset } from '#/ui/headers/AndroidStatusBarOffset'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { Row } from '#/ui/layout/Row'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { MaterialSettingsSection } from '#/ui/settings/MaterialSettingsSection'
import { SwapExerciseDialog } from '../swap/SwapExerciseDialog'
import { ExerciseActions } from './ExerciseActions'
import { ExerciseHistoryButton, ExerciseLastSet } from './ExerciseHistoryLinks'
import { ExerciseDescription, ExerciseNotes } from './ExerciseNotes'
import { isKnown } from './exerciseRecord'
import { ExerciseSettingsBlocks } from './ExerciseSettingsBlocks'
import { Video } from './Video'

/** Shows one exercise with all that the lifter can set for it. */
export default function ExerciseSettingsScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'ExerciseSettingsScreen'>) {
  // Without these params the screen is a plain view of the exercise: no swap button and no warm-up
  // settings.
  const { exerciseID, isExerciseSwap = false, swapType, isWarmup = false, onClose } = route.params
  useUpdateFirebaseExercise(exerciseID)
  const exercise = useExerciseSettings(exerciseID)
  // Has no entry for some IDs, hence the optional chaining on the lines below.
  const localExercise = findExercise(exerciseID)
  // The video decides where the name and the close button stand. With one, the player carries the
  // button and the name moves into the scrolled part; without one, Header shows both.
  const videoId = localExercise?.videoID
  // A drill is not trained with a load, so it gets neither settings blocks nor history. Its cues
  // are shown and its description is left out, while the notes stay.
  const isMobilityDrill = localExercise?.primaryCategory === 'MO'
  // Serves the video as well as the header, so both ways of closing run the opener's callback.
  function close() {
    // Leaves first and calls back second, so the callback runs when the way back has already been
    // requested.
    navigation.goBack()
    onClose?.()
  }
  return (
    <MainContainer backgroundColor="surfaceContainer">
      {videoId ? (
        <Video videoId={videoId} onClose={close} />
      ) : (
        <Header isCustom={isCustomExercise(exerciseID)} onClose={close}>
          {exercise?.exerciseName}
        </Header>
      )}
      <MaterialScrollContainer padding="none" backgroundColor="surface">
        {videoId && (
          <SectionContainer>
            <HeaderText3 role="heading">{exercise?.exerciseName}</HeaderText3>
          </SectionContainer>
        )}
        {isMobilityDrill && localExercise.cues && (
          <>
            <SectionContainer>
              <MaterialSettingsSection title="CUES">
                <BodyText3>{localExercise.cues}</BodyText3>
              </MaterialSettingsSection>
            </SectionContainer>
            <HorizontalLine semanticColor="outlineVariant" />
          </>
        )}
        <SectionContainer>
          {isKnown(exercise) && !isMobilityDrill && (
            <>
              <ExerciseSettingsBlocks exercise={exercise} isWarmup={isWarmup} />
              <ExerciseHistoryButton exercise={exercise} />
              <ExerciseLastSet exercise={exercise} />
            </>
          )}
          {isExerciseSwap && <SelectExercise exerciseID={exerciseID} swapType={swapType} />}
          {isKnown(exercise) && isCustomExercise(exerciseID) && <ExerciseActions exercise={exercise} />}
        </SectionContainer>
        {localExercise?.description && !isMobilityDrill && (
          <SectionContainer type="alternate">
            <ExerciseDescription localExercise={localExercise} />
          </SectionContainer>
        )}
        <HorizontalLine semanticColor="outlineVariant" />
        <SectionContainer type="alternate">
          <ExerciseNotes exercise={exercise} />
          <BottomSafeArea />
        </SectionContainer>
      </MaterialScrollContainer>
    </MainContainer>
  )
}

/** A long name would leave no room for the settings. */
const LARGEST_SCALE = 1.25

interface HeaderProps {
  /**
   * Puts the line "CUSTOM EXERCISE" above the name.
   */
  isCustom: boolean
  onClose: () => void
  /**
   * The name, which is undefined until the record is there; the close button works meanwhile.
   */
  children: ReactNode
}

const Header = ({ isCustom, onClose, children }: HeaderProps) => (
  <>
    <AndroidStatusBarOffset />
    <Row padding="m" alignItems="flex-start" style={{ paddingBottom: spacing.s }}>
      <View style={{ flex: 1, gap: spacing.xs }}>
        {isCustom && <OverlineText semanticColor="primary">CUSTOM EXERCISE</OverlineText>}
        <HeaderText2 role="heading" maxFontSizeMultiplier={LARGEST_SCALE}>
          {children}
        </HeaderText2>
      </View>
      <CloseButton onPress={onClose} />
    </Row>
  </>
)

/**
 * Takes the exercise in place of the one that the lifter is swapping: on the open day also for today alone, whatever its
 * slot holds. What is done keeps its exercise.
 */
function SelectExercise({ exerciseID, swapType }: { exerciseID: string; swapType?: SwapType }) {
  const [isAsking, setAsking] = useState(false)
  // The week and day of the slot that is being swapped, kept in the store and not in the route's
  // params.
  const { currentWeek, currentDay } = useTypedSelector(state => state.exerciseSwap)
  const openDay = useTypedSelector(selectOpenDay)
  // True when the slot lies on the open day and that day is neither complete nor skipped. With the
  // slot in week 3, day 2, an open day of week 3, day 2 counts until it is finished. Without an
  // open day the first comparison fails, so openDay.day is not read.
  const isToday =
    openDay?.week === currentWeek &&
    openDay.day === currentDay &&
    !['complete', 'skipped'].includes(openDay.status)
  // On the open day the route's swapType is held back and the dialog opens without one. On other
  // days it is passed on as it came. The button itself swaps nothing, it just makes the dialog
  // visible.
  return (
    <>
      <Button variant="primary" size="large" onPress={() => setAsking(true)}>
        Select Exercise
      </Button>
      <SwapExerciseDialog
        exerciseShortcode={exerciseID}
        swapType={isToday ? undefined : swapType}
        isVisible={isAsking}
        onClose={() => setAsking(false)}
      />
    </>
  )
}

interface SectionContainerProps {
  /**
   * The alternate type has a brighter background, which sets the description and the notes apart
   * from the settings.
   */
  type?: 'regular' | 'alternate'
  children: ReactNode
}

/**
 * Gives the parts of the screen the same padding and gap, so that sections differ in colour alone.
 */
function SectionContainer({ type = 'regular', children }: SectionContainerProps) {
  const { colors } = useAppTheme()
  const backgroundColor = type === 'regular' ? colors.surface : colors.surfaceBright
  return <View style={{ backgroundColor, padding: spacing.m, gap: spacing.m }}>{children}</View>
}
