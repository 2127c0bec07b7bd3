import type { ProgramDayLift } from '#/model/types'
import { openScreen } from '#/navigation/openScreen'
import { postNotes } from '#/program/day/logSet'
import { Store } from '#/state/store'

/** What a lifter notes for this workout alone. The exercise's history keeps it. */
export const openNotesOfToday = ({ liftID, isAccessory = false, userNotes }: ProgramDayLift) =>
  openScreen('GenericNotesScreen', {
    title: "Today's Notes",
    placeholder: 'Enter your notes about this exercise today...',
    text: userNotes,
    onSave: notes => Store.dispatch(postNotes({ lift: { liftID }, isAccessory, notes })),
  })
