/*
 * Two text sections of the exercise screen: the lifter's own notes, and the description from the
 * exercise's local entry. The notes can be drawn without a record; the edit button then stays
 * away, because NotesScreen is opened with the record itself. Notes that are missing or empty show
 * the placeholder.
 */
import type { ExerciseDataEntry, ExerciseSettings } from '#/model/exerciseTypes'
import { openScreen } from '#/navigation/openScreen'
import { BodyText3 } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { Row } from '#/ui/layout/Row'
import { MaterialSettingsSection } from '#/ui/settings/MaterialSettingsSection'
import { MaterialSettingsTitle } from '#/ui/settings/MaterialSettingsTitle'

/** What the lifter has noted for good, also while the exercise's record is still on its way. */
export const ExerciseNotes = ({ exercise }: { exercise: ExerciseSettings | undefined }) => (
  <MaterialSettingsSection
    title={
      <Row gap="none">
        <MaterialSettingsTitle>NOTES</MaterialSettingsTitle>
        {exercise && (
          <IconButton
            variant="text"
            size="tiny"
            icon="edit-3"
            accessibilityLabel="Edit notes"
            onPress={() => openScreen('NotesScreen', { exercise, notesType: 'Exercise' })}
          />
        )}
      </Row>
    }
  >
    <BodyText3>{exercise?.userNotes || 'Enter notes...'}</BodyText3>
  </MaterialSettingsSection>
)

/**
 * Draws its title whatever the entry holds, so the caller has to check first that there is a
 * description.
 */
export const ExerciseDescription = ({ localExercise }: { localExercise: ExerciseDataEntry }) => (
  <MaterialSettingsSection title="DESCRIPTION">
    <BodyText3>{localExercise.description}</BodyText3>
  </MaterialSettingsSection>
)
