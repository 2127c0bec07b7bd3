import { BLOCK_SHORT_NAMES } from '#/engine/split/olderWeek'
import { changeProgramData } from '#/program/making/detailsWriters'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { useBlockContext } from '../BlockProvider'
import { SplitStyleSelector } from '../SplitStyleSelector'

/** How this kind of block spreads the main lifts over the week: as all blocks do, until the lifter chooses. */
export function SplitSelector() {
  const { blockType } = useBlockContext()
  const data = useTypedSelector(selectProgramData)
  const kind = data?.programIndex === 0 ? 'Powerlifting' : 'Powerbuilding'
  const field = `frequencyPreference${BLOCK_SHORT_NAMES[blockType]}${kind}` as const
  return (
    <SplitStyleSelector
      kind={kind}
      selectedIndex={data?.[field] ?? data?.[`frequencyPreference${kind}`] ?? 0}
      onSelectedIndexChange={index =>
        void changeProgramData('splitStyle', { [field]: index }, 'Your training split could not be saved.')
      }
    />
  )
}
