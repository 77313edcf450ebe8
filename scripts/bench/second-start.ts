import {sandboxOf} from '../../sandbox/control-client'
import {HOME_CONTENT, inFreshBrowser, seeAfter, watchFor} from '../watch'

/**
 * Measures a start for somebody who has used the app before, until Home shows its content. Each answer of the backend
 * takes `answersMs`.
 */
export const measureSecondStart = (address: string, answersMs: number) =>
  inFreshBrowser(address, async (page) => {
    const sandbox = sandboxOf(page.request)
    // Without this, an advertisement would show before Home.
    await sandbox.trouble('*/mobile-app/startup', {does: 'fail'})
    await page.goto(address, {waitUntil: 'networkidle'})
    await sandbox.trouble('/api/*', {does: 'slow', ms: answersMs})
    await page.addInitScript(watchFor, HOME_CONTENT)
    const {time} = await seeAfter(page, () => page.goto(address))
    return time
  })
