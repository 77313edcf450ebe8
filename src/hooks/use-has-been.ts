import {useState} from 'react'

/** Whether `isSo` is true, or has been true since the component appeared. */
export function useHasBeen(isSo: boolean) {
  const [wasSo, setWasSo] = useState(isSo)
  if (isSo && !wasSo) setWasSo(true)
  return isSo || wasSo
}
