/*
 * Asks how the lifter feels and submits the answers, either to start a workout or to complete the
 * check-in of an off day. useCheckin holds the answers and the state of the submission, while this
 * screen draws the controls and passes back just the field that changed. The header and the button
 * at the bottom call the same submit, and both are disabled while it runs, under a loading
 * overlay. A refusal scrolls to the top, and a start leads on to the training screen.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useRef } from 'react'
import { View, type ScrollView } from 'react-native'
import type { ReadinessAnswer } from '#/engine/readiness'
import { spacing } from '#/theme/spacing'
import { HelperText, OverlineText } from '#/theme/Text'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import type { TrainingRoutes } from '#/navigation/routes'
import { Button } from '#/ui/buttons/Button'
import { fieldIcon } from '#/ui/inputs/fieldIcon'
import { leftByReturn } from '#/ui/inputs/leftByReturn'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import { pictures } from '#/ui/pictures'
import { SegmentedSlider } from '#/ui/sliders/SegmentedSlider'
import { ContentSheetScrollView } from '../frame/ContentSheetScrollView'
import { DashboardContainer } from '../frame/DashboardContainer'
import { WorkoutStepHeader } from '../frame/WorkoutStepHeader'
import { StepperValueInput } from '../logging/StepperValueInput'
import { stepBodyweight } from './bodyweight'
import { bodypartButtons, fullFormContent, offDayContent, type Question } from './questions'
import { useCheckin } from './useCheckin'

/** How the lifter feels right before a session: its sets and loads follow from the answers. */
export default function ReadinessCheckinScreen({
  navigation,
  route,
}: NativeStackScreenProps<TrainingRoutes, 'ReadinessCheckinScreen'>) {
  // Opened without params, the screen is the full check-in. On an off day the bodyweight field is
  // left out, other overall questions are asked, and the button reads "Complete Check-in".
  // Soreness and mindset are asked in both cases.
  const isOffDay = route.params?.isOffDay ?? false
  // Gives the refusal below a handle on the scroll view. It is null until the sheet is mounted,
  // hence the optional call.
  const content = useRef<ScrollView>(null)
  const { answers, answer, units, bodyweightFault, isSubmitting, submit } = useCheckin({
    isOffDay,
    // The bodyweight field with its error stands first on the sheet, while the submit button is at
    // the bottom. Without the scroll, a lifter who pressed there might not see why nothing
    // happened.
    onRefused: () => content.current?.scrollTo({ y: 0 }),
    onStarted: () => navigation.navigate('MainTrainingScreen'),
  })

  return (
    <DashboardContainer
      title="Readiness Check-in"
      gradientImage={pictures.workoutGradient}
      header={<WorkoutStepHeader isNextDisabled={isSubmitting} onNext={submit} />}
    >
      <ContentSheetScrollView ref={content} contentContainerStyle={{ gap: spacing.l }}>
        {!isOffDay && (
          <StepperValueInput
            label="Current bodyweight"
            placeholder="BW"
            units={units}
            canEdit
            value={answers.userBodyweight}
            error={bodyweightFault}
            onChangeText={userBodyweight => answer({ userBodyweight })}
            handleChange={direction =>
              answer({ userBodyweight: stepBodyweight(answers.userBodyweight, direction) })
            }
          />
        )}
        <OverlineText role="heading">OVERALL READINESS</OverlineText>
        {(isOffDay ? offDayContent : fullFormContent).map(question => (
          <AnswerSlider
            key={question.field}
            question={question}
            value={answers[question.field]}
            onChange={value => answer({ [question.field]: value })}
          />
        ))}
        <OverlineText role="heading">SORENESS RATINGS</OverlineText>
        {bodypartButtons.map(question => (
          <AnswerSlider
            key={question.field}
            question={question}
            value={answers.userBodyParts[question.field]}
            onChange={value => answer({ userBodyParts: { [question.field]: value } })}
          />
        ))}
        <OverlineText role="heading">MINDSET PREPARATION</OverlineText>
        <View>
          <MaterialInput
            mode="outlined"
            label="Today I am going to..."
            left={fieldIcon('lightning')}
            multiline
            {...leftByReturn}
            returnKeyType="done"
            value={answers.sessionMindset}
            onChangeText={sessionMindset => answer({ sessionMindset })}
          />
          <HelperText semanticColor="onSurfaceVariant">
            Time to get focused! What is something you hope to achieve today? For example, “today I am going
            to focus on consistent technique in all sets.”
          </HelperText>
        </View>
        <Button variant="primary" size="large" leftIcon="plus" disabled={isSubmitting} onPress={submit}>
          {isOffDay ? 'Complete Check-in' : 'Start Workout'}
        </Button>
        <BottomTabBarAvoidingFooter />
        {isSubmitting && <MaterialLoadingOverlay />}
      </ContentSheetScrollView>
    </DashboardContainer>
  )
}

interface AnswerSliderProps {
  /**
   * The number of ratings sets the length of the slider, and their order gives the answers their
   * meaning.
   */
  question: Question<string>
  /**
   * Counts from 0, as an index into the ratings.
   */
  value: ReadinessAnswer
  /**
   * Receives the answer already shifted back to count from 0.
   */
  onChange: (value: ReadinessAnswer) => void
}

/**
 * Answers count from 0 and slider positions from 1, so one is added on the way in and taken off on
 * the way out. With five ratings the slider runs from 1 to 5: an answer of 2 shows ratings[2] at
 * position 3, and a move to position 5 reports 4, the last index. Both shifts must change
 * together, or the text and the stored answer would drift apart.
 */
const AnswerSlider = ({ question: { title, ratings }, value, onChange }: AnswerSliderProps) => (
  <SegmentedSlider
    title={title}
    helperText={ratings[value]}
    min={1}
    max={ratings.length}
    value={value + 1}
    onValueChange={step => onChange(step - 1)}
  />
)
