/*
 * Runs the pager and its buttons together in a drawn page. The first test presses through a flow
 * and checks who can be pressed, who can be reached and where the focus goes; the second holds a
 * step open to look at the button during the wait and after the failure.
 */
import { act, useState } from 'react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { controls, draw, press } from '#/ui/testing/draw'
import { NextButton } from './NextButton'
import { StepPager } from './StepPager'

const isOff = (name: string) => controls('button', name)[0]?.getAttribute('aria-disabled') === 'true'
/**
 * `inert` sits on the page around the button, not on the button itself.
 */
const isInReach = (name: string) => !controls('button', name)[0]?.closest('[inert]')

test('pages lead on one by one, and those out of sight are out of reach', async () => {
  function Flow() {
    const [index, setIndex] = useState(0)
    return (
      <StepPager currentIndex={index} onIndexChange={setIndex}>
        <NextButton>first</NextButton>
        {false}
        <NextButton>second</NextButton>
        <Text>end</Text>
      </StepPager>
    )
  }
  await draw(<Flow />)
  expect([isOff('first'), isOff('second')]).toEqual([false, true])
  expect([isInReach('first'), isInReach('second')]).toEqual([true, false])
  await press('button', 'first')
  expect([isOff('first'), isOff('second')]).toEqual([true, false])
  expect([isInReach('first'), isInReach('second')]).toEqual([false, true])
  // Three pages from four children: the `false` between them takes no number.
  expect(document.activeElement?.getAttribute('aria-label')).toBe('Step 2 of 3')
})

test('a step that takes a while and fails leaves its button as it was', async () => {
  let fail = () => {}
  // Hands the promise's `reject` out to `fail`, so that the test can look at the busy button
  // before the step ends.
  const save = () => new Promise<void>((_, reject) => (fail = () => reject(new Error('not saved'))))
  await draw(
    <StepPager currentIndex={0} onIndexChange={() => {}}>
      <NextButton showLoading onPress={save}>
        Save
      </NextButton>
    </StepPager>,
  )
  await press('button', 'Save')
  expect(isOff('Save')).toBe(true)
  expect(controls('progressbar', 'Loading')).toHaveLength(1)
  // Awaited, so that the button's `catch` and `finally` have run before the next checks.
  await act(async () => fail())
  expect(isOff('Save')).toBe(false)
  expect(controls('progressbar', 'Loading')).toHaveLength(0)
})
