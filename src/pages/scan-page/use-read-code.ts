import {useCallback, useRef} from 'react'
import {useRouteParams} from '@/hooks/use-route-params'
import type {ReadResult} from '@/platform/scanner'
import {t} from '@/services/intl'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'
import {errorModal} from '@/utils/dialogs'

const {getCurrentNav, navigate, pop, replace} = NavigationService

interface ScanParams {
  /** Who gets the code, if not the search of the whole shop. */
  from?: 'customerMarket' | 'omsrefund' | 'internal'
  /** Called with the code for "omsrefund". */
  backFun?: (result: {barcode: string}) => void
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    ScanPage: ScanParams
  }
}

function handOver(barcode: string, {from, backFun}: ScanParams) {
  // A link can name the refund page too, but it brings no function: then nobody waits for the code.
  if (from === 'omsrefund' && typeof backFun === 'function') {
    pop()
    backFun({barcode})
  } else if (from === 'customerMarket') {
    pop()
    // A page that was loaded anew in the browser has lost the one that opened it.
    const open = getCurrentNav()?.name === 'CustomerMarket' ? replace : navigate
    open('CustomerMarket', {barcode})
  } else navigate('Search', from === 'internal' ? {barcode, from} : {barcode})
}

/** What to do with whatever was read. */
export function useReadCode() {
  const params = useRouteParams<'ScanPage'>({backFun: 'object'})
  // The camera reports a code again and again, and a picture may be read only after the page has gone.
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
