/*
 * Follows edits in the provider through three changes of the stored block: one beside the volume,
 * the saving itself, and new sets written past the provider. The polls wait until each write has
 * come back to the hook.
 */
import type { ReactNode } from 'react'
import { expect, test } from 'vitest'
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateOrvaneBlockTypePreferences, updateOrvaneBlockVolume } from '#/program/making/detailsWriters'
import { startProgram } from '#/program/testing'
import { stateWhere } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { useVolumeContext, VolumeProvider } from './VolumeProvider'

const blockType = 'strength'
const Around = ({ children }: { children: ReactNode }) => (
  <VolumeProvider block={blockType}>{children}</VolumeProvider>
)

test('unsaved sets outlast other changes of the block, and not new sets', async () => {
  await startProgram()
  const shown = showHook(useVolumeContext, Around)
  await expect.poll(() => shown.current?.volume?.SQ).toBe(12)

  shown.current?.setVolume({ ...shown.current.volume, SQ: 15 })
  await updateOrvaneBlockTypePreferences({ blockType, data: { squatFrequency: 3 } })
  // Waits until the frequency is in the state. Otherwise the next check could pass before the
  // other change had arrived.
  await stateWhere(
    state => selectProgramData(state)?.orvaneBlockTypePreferences?.[blockType]?.squatFrequency === 3,
  )
  await expect.poll(() => shown.current).toMatchObject({ hasVolumeChanged: true, volume: { SQ: 15 } })

  await shown.current?.saveVolume()
  await expect.poll(() => shown.current).toMatchObject({ hasVolumeChanged: false, volume: { SQ: 15 } })

  // This edit is overtaken: the stored 9 replaces the unsaved 20, and nothing counts as changed
  // any more.
  shown.current?.setVolume({ ...shown.current.volume, SQ: 20 })
  await updateOrvaneBlockVolume({ blockType, updatedVolume: { SQ: 9 } })
  await expect.poll(() => shown.current).toMatchObject({ hasVolumeChanged: false, volume: { SQ: 9 } })
})
