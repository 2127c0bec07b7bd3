/*
 * Supplies the two ends of the editor's header, which change with the mode. On the left a button
 * closes the screen or just ends editing; on the right one starts editing or saves. Saving turns
 * the list from the context into day data, dispatches it and returns to the default mode if that
 * succeeds. The mode also serves as key, so each change mounts the button anew and it fades in
 * again.
 */
import { useState } from 'react'
import type { WeekExercises } from '#/program/week/weekExercises'
import { useWeeklyInfoContext } from '#/program/week/WeekExercisesProviders'
import { useAppDispatch } from '#/state/store'
import { CheckMarkButton } from '#/ui/buttons/CheckMarkButton'
import { CloseButton } from '#/ui/buttons/CloseButton'
import { MoreButton } from '#/ui/buttons/MoreButton'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import { saveEditedWeek } from './weekChanges'
import { useModeContext, useUpdatedDayDataContext } from './WeekEditorProviders'
import { buildUpdatedDayData } from './weekList'

/** Leaves the screen, or the edit mode: what was changed stays. */
export function HeaderLeftComponent() {
  const { mode, setMode } = useModeContext()
  // Ending the edit mode here only sets the mode. The unsaved order stays in the context and is
  // there when editing starts again.
  const isEditing = mode === 'edit'
  return (
    <FadeTransitionView key={mode}>
      <CloseButton
        variant="secondary"
        size="normal"
        iconColor="onSurface"
        onPress={isEditing ? () => setMode('default') : undefined}
      />
    </FadeTransitionView>
  )
}

export function HeaderRightComponent() {
  const week = useWeeklyInfoContext()
  const { mode, setMode } = useModeContext()
  // Without a week there is nothing to edit or save, so the right side stays empty.
  if (!week) return null
  return (
    <FadeTransitionView key={mode}>
      {mode === 'edit' ? (
        <SaveButton activeWeek={week.activeWeek} />
      ) : (
        <MoreButton
          variant="secondary"
          size="normal"
          icon="edit-3"
          semanticIconColor="onSurface"
          accessibilityLabel="Edit"
          onPress={() => setMode('edit')}
        />
      )}
    </FadeTransitionView>
  )
}

function SaveButton({ activeWeek }: Pick<WeekExercises, 'activeWeek'>) {
  const dispatch = useAppDispatch()
  const { setMode } = useModeContext()
  const { list, hasManualChanges, resetDragPositions } = useUpdatedDayDataContext()
  const [isSaving, setSaving] = useState(false)
  // The held order is dropped only after a successful save, and from then on the list follows the
  // stored week. After a failure the order and the edit mode stay, so the lifter can press again.
  async function save() {
    setSaving(true)
    const isSaved = await dispatch(saveEditedWeek(activeWeek, buildUpdatedDayData(list)))
    setSaving(false)
    if (!isSaved) return
    resetDragPositions()
    setMode('default')
  }
  return (
    <>
      <CheckMarkButton
        variant="primary"
        size="normal"
        accessibilityLabel="Save"
        disabled={!hasManualChanges || isSaving}
        onPress={() => void save()}
      />
      {/* What the lifter moved meanwhile would not be saved. */}
      {isSaving && <MaterialLoadingOverlay />}
    </>
  )
}
