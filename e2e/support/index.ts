import {test as base} from '@playwright/test'
import type {Page} from '@playwright/test'
import {sandboxOf} from '../../sandbox/control-client'
import type {Sandbox} from '../../sandbox/control-client'
import {knownVisitor} from '../../scripts/visitor'

export {expect} from '@playwright/test'

/** On a first Home a guest is offered a free member card, as soon as the page stands. */
export const refuseCard = (page: Page) =>
  page.getByRole('dialog', {name: '送你一张会员卡'}).getByRole('button', {name: '关闭'}).click()

/**
 * A journey. Each has a browser and a sandbox session of its own, so they run side by side, and nothing is in its way:
 * the terms are agreed to, the phone may be located, no pop-up is due. A journey that begins before that says so:
 *
 *     test.use({storageState: {cookies: [], origins: []}, hasPopUps: true})
 */
export const test = base.extend<{sandbox: Sandbox; hasPopUps: boolean}>({
  hasPopUps: [false, {option: true}],
  storageState: ({baseURL}, use) => use(knownVisitor(baseURL!)),
  sandbox: [
    async ({context, hasPopUps}, use) => {
      const sandbox = sandboxOf(context.request)
      // The first contact begins the session. Else the app's first requests, sent together, would each begin one.
      await sandbox.setData(hasPopUps ? {} : {popUps: []})
      await use(sandbox)
    },
    {auto: true},
  ],
})
