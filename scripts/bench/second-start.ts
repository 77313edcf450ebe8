import {sandboxOf} from '../../sandbox/control-client'
import {HOME_CONTENT, inFreshBrowser, seeAfter, watchFor} from '../watch'

/** Until what the operator has laid out stands on Home, for somebody who has been there before. Answers take so long. */
export const measureSecondStart = (address: string, answersMs: number) =>
  inFreshBrowser(address, async (page) => {
    const sandbox = sandboxOf(page.request)
    await sandbox.trouble('*/mobile-app/startup', {does: 'fail'}) // an advertisement would stand before Home
    await page.goto(address, {waitUntil: 'networkidle'})
    await sandbox.trouble('/api/*', {does: 'slow', ms: answersMs})
    await page.addInitScript(watchFor, HOME_CONTENT)
    const {time} = await seeAfter(page, () => page.goto(address))
    return time
  })
