import {test as base} from '@playwright/test'
import type {Page} from '@playwright/test'
import {sandboxOf} from '../../sandbox/control-client'
import type {Sandbox} from '../../sandbox/control-client'
import {knownVisitor} from '../../scripts/visitor'

export {expect} from '@playwright/test'

export const refusePosition = (page: Page) => page.getByRole('button', {name: '不同意'}).click()

/** Guests are offered a free member card when they see Home for the first time. */
export const refuseCard = (page: Page) =>
  page.getByRole('dialog', {name: '送你一张会员卡'}).getByRole('button', {name: '关闭'}).click()

/**
 * Each test has an empty browser and a sandbox session of its own, so tests can run side by side. By default the privacy
 * terms are accepted, the phone may be located and no pop-ups show. A test of the first start asks for a new browser:
 *
 *     test.use({storageState: {cookies: [], origins: []}, hasPopUps: true})
 */
export const test = base.extend<{sandbox: Sandbox; hasPopUps: boolean}>({
  hasPopUps: [false, {option: true}],
  storageState: ({baseURL}, use) => use(knownVisitor(baseURL!)),
  sandbox: [
    async ({context, hasPopUps}, use) => {
      const sandbox = sandboxOf(context.request)
      // This request begins the session. The app sends its first requests together, and each of them would begin a
      // session of its own.
      await sandbox.setData(hasPopUps ? {} : {popUps: []})
      await use(sandbox)
    },
    {auto: true},
  ],
})
