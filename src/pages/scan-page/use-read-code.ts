import {useCallback, useRef} from 'react'
import {useRouteParams} from '@/hooks/use-route-params'
import type {ReadResult} from '@/platform/scanner'
import {t} from '@/services/intl'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'
import {errorModal} from '@/utils/dialogs'

const {getCurrentNav, navigate, goBack, replace} = NavigationService

interface ScanParams {
  /** The page that gets the code. Without it, the search of the whole shop does. */
  from?: 'customerMarket' | 'omsrefund' | 'internal'
  backFun?: (result: {barcode: string}) => void
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    ScanPage: ScanParams
  }
}

function handOver(barcode: string, {from, backFun}: ScanParams) {
  // A link can name "omsrefund" too, but can't bring a function. Then the code goes to the search.
  if (from === 'omsrefund' && typeof backFun === 'function') {
    goBack()
    backFun({barcode})
  } else if (from === 'customerMarket') {
    goBack()
    // After a reload in the browser, the page that opened the scanner is gone.
    const open = getCurrentNav()?.name === 'CustomerMarket' ? replace : navigate
    open('CustomerMarket', {barcode})
  } else navigate('Search', from === 'internal' ? {barcode, from} : {barcode})
}

/** Returns the function that handles a scanned code or an unreadable picture. */
export function useReadCode() {
  const params = useRouteParams<'ScanPage'>({backFun: 'object'})
  // The camera reports the same code many times, and a picture may be decoded only after the user has left. Only the
  // first result that comes while the page waits counts.
  const isWaiting = useRef(false)

  useScreenFocusEffect(
    useCallback(() => {
      isWaiting.current = true
      return () => {
        isWaiting.current = false
      }
    }, []),
  )

  return ({data, isBroken}: ReadResult) => {
    if (!isWaiting.current) return
    isWaiting.current = false
    if (data) return handOver(data, params)
    const goOn = () => {
      isWaiting.current = true
    }
    errorModal(t('common.modal.tipTitle'), t(isBroken ? 'common.scan.brokenPicture' : 'common.scan.formatError'), goOn)
  }
}
