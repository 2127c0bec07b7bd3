/*
 * Opens the editor on the notes kept in an exercise's settings and saves changes there through
 * updateExercise, so the text belongs to the exercise and not to one workout; the result of that
 * dispatch tells the editor whether to close.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import type { MainRoutes } from '#/navigation/routes'
import { updateExercise } from '#/program/exercises/exerciseSettings'
import { useAppDispatch } from '#/state/store'
import { NotesEditor } from './NotesEditor'

/** What the lifter reads every time the exercise comes up. */
export default function NotesScreen({ route }: NativeStackScreenProps<MainRoutes, 'NotesScreen'>) {
  const { exerciseShortcode = '', userNotes } = route.params.exercise
  const dispatch = useAppDispatch()
  return (
    <NotesEditor
      autoFocus
      title="Notes"
      placeholder="Enter your notes about this exercise..."
      text={userNotes}
      onSave={text => dispatch(updateExercise(exerciseShortcode, { userNotes: text }))}
    />
  )
}
