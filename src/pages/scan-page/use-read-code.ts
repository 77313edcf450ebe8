import {useCallback, useRef} from 'react'
import {useRouteParams} from '@/hooks/use-route-params'
import type {ReadResult} from '@/platform/scanner'
import {useIntl} from '@/services/intl'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'
import {errorModal} from '@/utils/dialogs'
import {texts} from './texts'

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
  if (from === 'omsrefund') {
    pop()
    backFun?.({barcode})
  } else if (from === 'customerMarket') {
    pop()
    // A page that was loaded anew in the browser has lost the one that opened it.
    const open = getCurrentNav()?.name === 'CustomerMarket' ? replace : navigate
    open('CustomerMarket', {barcode})
  } else navigate('Search', {barcode, from})
}

/** What to do with whatever was read. */
export function useReadCode() {
  const {formatMessage} = useIntl()
  const params = useRouteParams<'ScanPage'>()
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

  return ({data}: ReadResult) => {
    if (!isWaiting.current) return
    isWaiting.current = false
    if (data) return handOver(data, params)
    const goOn = () => {
      isWaiting.current = true
    }
    errorModal(formatMessage(texts.notice), formatMessage(texts.formatError), goOn, {okText: formatMessage(texts.ok)})
  }
}
