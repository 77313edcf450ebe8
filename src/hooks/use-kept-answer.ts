import {useState} from 'react'
import {useCommonData} from '@/services/common-data'

interface Answer<Data> {
  data: Data | undefined
  isError: boolean
  isOutdated: boolean
  refetch: () => unknown
}

/**
 * For the answer below a form: a login that has expired takes all answers away, and with this one would go what was
 * typed. It stays until somebody else signs in.
 *
 *     const answer = useKeptAnswer(useAnswer(getForm, undefined, {once: true}))
 */
export function useKeptAnswer<Data>({data, isError, isOutdated, refetch}: Answer<Data>): Answer<Data> {
  const {id} = useCommonData().user
  const [kept, setKept] = useState({data, userId: id})
  if (data !== undefined && data !== kept.data) setKept({data, userId: id})
  const isTheirs = !id || id === kept.userId
  return {data: data ?? (isTheirs ? kept.data : undefined), isError, isOutdated, refetch}
}
