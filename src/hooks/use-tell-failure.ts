import {useEffect} from 'react'
import {tellFailure} from '@/services/failures'

/** Shows the reason of a failure as a toast once the page is drawn, unless the page gives the reason itself. */
export function useTellFailure(error: unknown) {
  useEffect(() => tellFailure(error), [error])
}
