import {useEffect, useMemo, useState} from 'react'
import {useStore} from 'zustand'
import {renewSite} from '@/services/design-site'
import type {DesignData} from './formats'
import {forgetPages} from './kept-pages'
import {queryFor} from './matching'
import {designStore, findPage, loadPageData} from './store'
import type {PageAddress} from './store'

interface PageAnswer {
  data?: DesignData
  /**
   * "missing": the site has no such page. "failed": the request has failed, and `data` are old if there are any.
   * Without `data` and `fault`, the page is on its way.
   */
  fault?: 'missing' | 'failed'
  error?: unknown
  retry(): void
  /** Asks again for a page and a site that are older than half an hour. Without an answer, the old ones stay. */
  renew(): void
}

/**
 * The data of one page. They are requested once the scope has a site, and again for another site, user or language, or
 * when they are older than half an hour.
 */
export function usePageData({scope, path, search, preview, isFront}: PageAddress): PageAnswer {
  const site = useStore(designStore, ({scopeData}) => scopeData[scope])
  const edition = useStore(designStore, (state) => state.edition)
  const kept = useStore(designStore, (state) => (preview ? undefined : findPage(state, scope, path, search)))
  const query = useMemo(() => site && queryFor(site, path, search), [site, path, search])

  // `attempt` is a part of the key, so that a retry forgets the last outcome.
  const [attempt, setAttempt] = useState(0)
  const request = JSON.stringify([scope, site?.host, query, preview, edition, attempt])
  const [outcome, setOutcome] = useState<{request: string; data?: DesignData; error?: unknown}>()
  const own = outcome?.request === request ? outcome : undefined

  const isNew = kept?.edition === edition || !!own?.data
  const mustAsk = !!query && !own
  // This also runs if the page is here already: `loadPageData` knows whether it is too old, and otherwise sends nothing.
  // When something drops the page, `isNew` ends, and so this runs again.
  useEffect(() => {
    if (!mustAsk) return undefined
    let isWanted = true
    const tell = (answer: {data?: DesignData; error?: unknown}) => isWanted && setOutcome({request, ...answer})
    loadPageData({scope, path, search, preview, isFront}).then(
      (data) => preview && tell({data}),
      (error: unknown) => tell({error}),
    )
    return () => void (isWanted = false)
  }, [mustAsk, isNew, request, scope, path, search, preview, isFront])

  const [isListing, setListing] = useState(false)
  const askAgain = () => setAttempt((last) => last + 1)
  function retry() {
    askAgain()
    setListing(true)
    void renewSite(scope).finally(() => setListing(false))
  }
  function renew() {
    // The site's list comes first, because the new version of this page may contain pages that only a new list names.
    if (!preview) void renewSite(scope).then(askAgain)
  }

  const isMissing = !query && !!site?.hasInitial && site.pages.length > 0
  useEffect(() => {
    if (isMissing && isFront) void forgetPages([scope])
  }, [isMissing, isFront, scope])
  if (isMissing) return {fault: 'missing', retry, renew}

  const isOnItsWay = mustAsk || isListing || !site?.hasInitial
  const fault = isNew || isOnItsWay ? undefined : 'failed'
  return {data: kept?.data ?? own?.data, fault, error: own?.error ?? site?.error, retry, renew}
}
