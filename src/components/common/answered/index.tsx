import type {ReactNode} from 'react'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import type {NoDataProps} from '@/components/common/no-data'
import {Skeleton} from '@/components/common/skeleton'

interface Props<Data> {
  /** The result of `useAnswer`. */
  answer: {
    data: Data | null | undefined
    isError: boolean
    error?: unknown
    isOutdated: boolean
    refetch: () => unknown
  }
  /** Draws an answer that isn't empty. This is a plain function and not a component, so it must not call hooks. */
  children: (data: Data) => ReactNode
  empty?: ReactNode
  /** Decides whether `empty` shows. By default it shows for a list without rows. For `null` it always does. */
  isEmpty?: (data: Data) => boolean
  skeleton?: ReactNode
  size?: NoDataProps['size']
}

const hasNoRows = (data: unknown) => Array.isArray(data) && !data.length

/**
 * Shows an answer as loading, failed, empty or full. Old content stays while the answer is requested again, and if that
 * fails.
 */
export function Answered<Data>({
  answer,
  children,
  empty = <NoData />,
  isEmpty = hasNoRows,
  skeleton = <Skeleton />,
  size,
}: Props<Data>) {
  const {data} = answer
  if (data === undefined) {
    return answer.isError ? <LoadFailed size={size} error={answer.error} onRetry={answer.refetch} /> : skeleton
  }
  if (data !== null && !isEmpty(data)) return children(data)
  // An empty answer to the last search says nothing about the current one.
  return answer.isOutdated ? skeleton : empty
}
