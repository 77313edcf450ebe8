import type {ReactNode} from 'react'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import type {NoDataProps} from '@/components/common/no-data'
import {Skeleton} from '@/components/common/skeleton'

interface Props<Data> {
  /** From `useAnswer`. */
  answer: {data: Data | null | undefined; isError: boolean; isOutdated: boolean; refetch: () => unknown}
  /** Draws an answer that has something in it. It is no component: hooks belong in one that it returns. */
  children: (data: Data) => ReactNode
  empty?: ReactNode
  /** An answer of nothing is always empty. Without this, so is a list without rows. */
  isEmpty?: (data: Data) => boolean
  skeleton?: ReactNode
  /** Of the failed face: "small" in a part of a page. */
  size?: NoDataProps['size']
}

const hasNoRows = (data: unknown) => Array.isArray(data) && !data.length

/** The four faces of an answer: loading, failed, empty, full. What is there stays while it is asked again, and if that fails. */
export function Answered<Data>({
  answer,
  children,
  empty = <NoData />,
  isEmpty = hasNoRows,
  skeleton = <Skeleton />,
  size,
}: Props<Data>) {
  const {data} = answer
  if (data === undefined) return answer.isError ? <LoadFailed size={size} onRetry={answer.refetch} /> : skeleton
  if (data !== null && !isEmpty(data)) return children(data)
  // That the last search found nothing says nothing about this one.
  return answer.isOutdated ? skeleton : empty
}
