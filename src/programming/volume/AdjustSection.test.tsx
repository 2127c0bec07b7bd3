/*
 * Draws the section inside its providers and checks that the state of the limit outlives its
 * switch, which is gone while no single movement is adjusted.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { expect, test } from 'vitest'
import { controls, draw, press } from '#/ui/testing/draw'
import { AdjustSection } from './AdjustSection'
import { ExerciseCodeProvider } from './ExerciseCodeProvider'
import { defaultVolumes, forEachMovement } from './limits'
import { MovementIndexProvider } from './MovementIndexProvider'
import { ALL_ACCESSORIES } from './setCounts'

test('a limit that is off stays off while all accessories are adjusted together', async () => {
  await draw(
    <BottomSheetModalProvider>
      <MovementIndexProvider>
        <ExerciseCodeProvider selectedAccessory={ALL_ACCESSORIES}>
          <AdjustSection
            volume={defaultVolumes}
            exerciseCounts={forEachMovement(() => 2)}
            onChange={() => {}}
            accessoryData={[ALL_ACCESSORIES]}
            selectedAccessory={ALL_ACCESSORIES}
            onAccessorySelect={() => {}}
          />
        </ExerciseCodeProvider>
      </MovementIndexProvider>
    </BottomSheetModalProvider>,
  )
  // Looks the switch up anew at each call, since it leaves the screen and comes back; undefined
  // means that there is none.
  const limit = () => (controls('switch')[0] as HTMLInputElement | undefined)?.checked
  expect(limit()).toBe(true)
  await press('switch', 'Limit to recommended range')
  await press('radio', 'Acc')
  expect(limit()).toBeUndefined()
  await press('radio', 'Squat')
  // The state lives in AdjustSection, so the new switch comes back off and not with the default of
  // on.
  expect(limit()).toBe(false)
})
