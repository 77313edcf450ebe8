import type {Page, Request} from '@playwright/test'
import {recordIdsOf} from '../../src/app/navigator/records'
import type {PageName} from '../../src/constants/routes'
import {getStateFromPath} from '../../src/services/links'

type Ids = Record<string, unknown>

/** The ids of the record that a page shows, such as the `orderId` in "/buyer/order/detail/5". */
function recordAt(address: string): Ids {
  const {pathname, search} = new URL(address)
  const [{name, params = {}}] = getStateFromPath(pathname + search).routes as [{name: PageName; params?: Ids}]
  return Object.fromEntries(recordIdsOf(name).map((id) => [id, params[id]]))
}

function sentWith(request: Request): Ids {
  const query = Object.fromEntries(new URL(request.url()).searchParams)
  try {
    return {...query, ...request.postDataJSON()}
  } catch {
    return query // The body is a form with files.
  }
}

/**
 * Only requests that change something are checked. A page may well read other records, such as those of products beside
 * its own.
 */
const CHANGE =
  /add|apply|bind|cancel|close|confirm|create|delete|exchange|modify|pay|publish|receive|refund|remove|save|submit|update/i

/**
 * Adds a fault whenever a request changes another record than that of the open page, and than that of the page on which
 * the last press was made.
 */
export function watchRecords(page: Page, faults: string[]) {
  let pressedAt = page.url()
  page.on('request', (request) => {
    const {pathname} = new URL(request.url())
    if (request.method() === 'GET' || !pathname.startsWith('/api/') || !CHANGE.test(pathname)) return
    const sent = sentWith(request)
    const shown = [pressedAt, page.url()].filter((address) => address.startsWith('http')).map(recordAt)
    for (const id of Object.keys(shown.at(-1) ?? {})) {
      const isOther =
        sent[id] != null && shown.every((record) => record[id] != null && String(record[id]) !== String(sent[id]))
      if (isOther) faults.push(`${request.url()} is about ${id} ${sent[id]}, and the page about ${shown.at(-1)![id]}`)
    }
  })
  return () => {
    pressedAt = page.url()
  }
}
