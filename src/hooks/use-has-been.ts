import {useState} from 'react'

/** Whether it is so, or was so at any time since the component appeared. */
export function useHasBeen(isSo: boolean) {
  const [wasSo, setWasSo] = useState(isSo)
  if (isSo && !wasSo) setWasSo(true)
  return isSo || wasSo
}
