import {useCallback, useEffect, useRef} from 'react'

/**
 * For a press that asks a question about a record. The returned function gives a signal, which is aborted once the page
 * shows another `state` of the record, or doesn't show the record any more. Then `askYesNo` closes the question.
 */
export function useUntilChange(state: unknown) {
  const change = useRef<AbortController>(undefined)
  useEffect(() => () => change.current?.abort(), [state])
  return useCallback(() => (change.current = new AbortController()).signal, [])
}
