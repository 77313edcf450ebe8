import {useEffect, useMemo, useState} from 'react'
import {useStore} from 'zustand'
import {retrySite} from '@/services/design-site'
import type {DesignData} from './formats'
import {queryFor} from './matching'
import {designStore, findPageData, loadPageData} from './store'
import type {PageAddress} from './store'

interface PageAnswer {
  data?: DesignData
  /** "missing": the site has no such page. Without data and a fault, the page is on its way. */
  fault?: 'missing' | 'failed'
  retry(): void
}

/** The data of one page. It is asked for once its scope has a site, and again only when the scope gets another. */
export function usePageData({scope, path, search, preview}: PageAddress): PageAnswer {
  const site = useStore(designStore, ({scopeData}) => scopeData[scope])
  const kept = useStore(designStore, (state) => (preview ? undefined : findPageData(state, scope, path, search)))
  const host = site?.host
  const isReady = !!site?.hasInitial
  const exists = useMemo(() => !!site && !!queryFor(site.pages, path, search), [site, path, search])

  // An outcome counts only for the very request that had it.
  const [attempt, setAttempt] = useState(0)
  const request = useMemo(
    () => ({scope, path, search, preview, host, attempt}),
    [scope, path, search, preview, host, attempt],
  )
  const [outcome, setOutcome] = useState<{request: object; data?: DesignData}>()
  const own = outcome?.request === request ? outcome : undefined

  const mustAsk = isReady && exists && !kept && !own
  useEffect(() => {
    if (!mustAsk) return undefined
    let isWanted = true
    const tell = (data?: DesignData) => isWanted && setOutcome({request, data})
    loadPageData(request).then(
      (data) => request.preview && tell(data),
      () => tell(),
    )
    return () => void (isWanted = false)
  }, [mustAsk, request])

  const [isListing, setListing] = useState(false)
  function retry() {
    if (exists) return setAttempt(attempt + 1)
    setListing(true)
    void retrySite(scope).finally(() => setListing(false))
  }

  const data = kept ?? own?.data
  if (data || !isReady || mustAsk || isListing) return {data, retry}
  // A site without any page is one whose list has not come.
  return {fault: exists || !site.pages.length ? 'failed' : 'missing', retry}
}
