import {useEffect, useMemo, useState} from 'react'
import {useStore} from 'zustand'
import {retrySite} from '@/services/design-site'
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
}

/**
 * The data of one page. They are requested once the scope has a site, and again only for another site, user or
 * language.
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
  const mustAsk = !!query && !isNew && !own
  useEffect(() => {
    if (!mustAsk) return undefined
    let isWanted = true
    const tell = (answer: {data?: DesignData; error?: unknown}) => isWanted && setOutcome({request, ...answer})
    loadPageData({scope, path, search, preview, isFront}).then(
      (data) => preview && tell({data}),
      (error: unknown) => tell({error}),
    )
    return () => void (isWanted = false)
  }, [mustAsk, request, scope, path, search, preview, isFront])

  const [isListing, setListing] = useState(false)
  function retry() {
    setAttempt(attempt + 1)
    setListing(true)
    void retrySite(scope).finally(() => setListing(false))
  }

  const isMissing = !query && !!site?.hasInitial && site.pages.length > 0
  useEffect(() => {
    if (isMissing && isFront) void forgetPages([scope])
  }, [isMissing, isFront, scope])
  if (isMissing) return {fault: 'missing', retry}

  const isOnItsWay = mustAsk || isListing || !site?.hasInitial
  const fault = isNew || isOnItsWay ? undefined : 'failed'
  return {data: kept?.data ?? own?.data, fault, error: own?.error ?? site?.error, retry}
}
