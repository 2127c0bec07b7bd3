/*
 * Draws a single row and checks the length its field allows and the text it reports.
 */
import { expect, test, vi } from 'vitest'
import { draw, write } from '#/ui/testing/draw'
import { formatWeighingTime } from './weightText'
import { WeighingRow } from './WeighingRow'

test('a weighing with two decimals fits its field and can be typed', async () => {
  const onEdit = vi.fn()
  await draw(
    <WeighingRow
      timestamp={0}
      text="176.37"
      unitsIndex={0}
      isCurrent={false}
      readOnly={false}
      onEdit={onEdit}
    />,
  )
  expect(document.querySelector('input')!.maxLength).toBe('176.37'.length)
  // The comma is typed as a local decimal separator, and the parent must receive a dot: '80,55'
  // arrives as '80.55'.
  await write(`Weight on ${formatWeighingTime(0)}`, '80,55')
  expect(onEdit).toHaveBeenLastCalledWith('80.55')
})
