import { expect, test } from 'vitest'
import './page'

test('a double tap reaches only the screen that its first tap hit', () => {
  document.body.innerHTML = '<button>Done</button><button>Nutrition</button>'
  const [done, nutrition] = Array.from(document.querySelectorAll('button'))
  const reached: string[] = []
  document.body.addEventListener('click', ({ target }) => reached.push((target as Element).innerHTML))
  const tap = (button: Element | undefined, clientX: number) =>
    button!.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1, clientX }))

  tap(done, 180)
  tap(nutrition, 185)
  expect(reached).toEqual(['Done'])
  tap(nutrition, 300)
  expect(reached).toEqual(['Done', 'Nutrition'])
})
