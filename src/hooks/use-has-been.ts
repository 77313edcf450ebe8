/*
 * Once the flag has been true, the result stays true.
 */
import {useState} from 'react'

export function useHasBeen(isSo: boolean) {
  const [wasSo, setWasSo] = useState(isSo)
  if (isSo && !wasSo) setWasSo(true)
  return isSo || wasSo
}
