import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import type { MainRoutes } from '#/navigation/routes'
import { NotesEditor } from './NotesEditor'

/** Edits any text for whoever has opened it. */
export default function GenericNotesScreen({
  route: { params },
}: NativeStackScreenProps<MainRoutes, 'GenericNotesScreen'>) {
  return <NotesEditor title="Notes" placeholder="Notes" {...params} />
}
