import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { draw } from '#/ui/testing/draw'
import { lazyScreen } from './lazyScreen'

test('a screen whose code is still on its way hides no other page', async () => {
  const Review = lazyScreen(() => new Promise<never>(() => {}))
  await draw(
    <>
      <Text>Workout</Text>
      <Review />
    </>,
  )
  expect(document.body.textContent).toContain('Workout')
})
