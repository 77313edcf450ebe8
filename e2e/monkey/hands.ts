/*
 * Turns random numbers into clicks, typing and scrolling on a page. `dice` yields the numbers, and
 * `handsOn` spends them: each `act` waits for something to press, picks an action, carries it out
 * and pauses. `act` and `closeLayers` return faults, with an empty array for none, while `done`
 * gathers the steps in words for the caller's report.
 */
import type {Page} from '@playwright/test'
import {findTargets, readLayer} from './targets'

const WORDS = [
  '1',
  '0.5',
  '感冒',
  '13812345678',
  '123456',
  '2026-02-31',
  ' ',
  '🙂'.repeat(40),
  '很长的一句话'.repeat(60),
]

/** The same seed gives the same numbers. */
export function dice(seed: number) {
  let state = seed + 1
  const roll = (sides: number) => {
    // The state stays between 1 and 2147483646, and the product stays below 2^53, so it is exact.
    // From 0 it would never move, which is why seed 0 starts at 1; its first state is 48271, and
    // `roll(6)` gives 1.
    state = (state * 48271) % 2147483647
    return state % sides
  }
  return {roll, pick: <Item>(items: readonly Item[]) => items[roll(items.length)]!}
}

export function handsOn(page: Page, {roll, pick}: ReturnType<typeof dice>) {
  const done: string[] = []

  /** If the page was just replaced by another, this tries again. */
  async function read<Answer>(question: () => Answer): Promise<Answer> {
    try {
      await page.waitForLoadState('domcontentloaded')
      return (await page.evaluate(question)) as Answer
    } catch (error) {
      if (String(error).includes('because of a navigation')) return read(question)
      throw error
    }
  }

  /** Returns nothing if the last step has left the app. */
  async function look() {
    // Gives up after about 20 seconds. The array is then empty as well, so `act` looks at the
    // address to tell a dead page from one outside the app.
    for (let tries = 0; tries < 100 && page.url().startsWith('http'); tries++) {
      const targets = await read(findTargets)
      if (targets.length) return targets
      await page.waitForTimeout(200)
    }
    return []
  }

  type Target = ReturnType<typeof findTargets>[0]

  async function pressBoth(first: Target, second: Target) {
    done.push(`pressed "${first.name}" and at once "${second.name}"`)
    await page.mouse.click(first.x, first.y)
    // This point was measured before the first click, so it may hit whatever that click has
    // brought up.
    await page.mouse.click(second.x, second.y)
  }

  async function press({x, y, name, isField}: Target) {
    const clickCount = pick([1, 1, 1, 2])
    done.push(`pressed "${name}"${clickCount > 1 ? ' twice' : ''}`)
    await page.mouse.click(x, y, {clickCount})
    if (!isField) return
    const words = pick(WORDS)
    done.push(`typed "${words.slice(0, 12)}"`)
    // Selects the old text, so that the new words replace it.
    await page.keyboard.press('ControlOrMeta+A')
    await page.keyboard.insertText(words)
    if (roll(2)) await page.keyboard.press('Enter')
  }

  const others = {
    'went back': () => read(() => history.back()),
    'pressed Escape': () => page.keyboard.press('Escape'),
    // Ranges from -300 to 899, so it goes down more often than up.
    scrolled: () => page.mouse.wheel(0, roll(1200) - 300),
  }

  return {
    done,
    read,

    /**
     * Mostly this presses something, often one of the page's main buttons. Without those the monkey would never buy
     * anything.
     */
    async act() {
      const targets = await look()
      if (!targets.length) return page.url().startsWith('http') ? ['nothing can be pressed'] : []
      const main = targets.filter(({isMain}) => isMain)
      // Five times in six it presses something. `roll` gives 0 once in its number of sides, so
      // seven of eight presses are single targets, and one is a quick pair.
      if (roll(6)) {
        const target = pick(main.length && roll(2) ? main : targets)
        await (roll(8) ? press(target) : pressBoth(target, pick(targets)))
      } else {
        const [name, action] = pick(Object.entries(others))
        done.push(name)
        await action()
      }
      await page.waitForTimeout(pick([0, 50, 200, 500]))
      return []
    },

    async closeLayers() {
      for (let tries = 0; tries < 60; tries++) {
        // A layer without any text counts as closed, because its text is what is tested.
        if (!(await read(readLayer))) return []
        const targets = (await read(findTargets)).filter(({isInLayer}) => isInLayer)
        // Even tries press Escape and odd ones a target in the layer, as some layers may yield to
        // only one of them.
        if (targets.length && tries % 2) await press(pick(targets))
        else await others['pressed Escape']()
        await page.waitForTimeout(400)
      }
      return [`a layer that can't be closed: ${await read(readLayer)}`]
    },
  }
}
