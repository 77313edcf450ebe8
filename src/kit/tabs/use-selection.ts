import {useState} from 'react'

export function useSelection(count: number, initialPage: number, page: number | undefined) {
  const isTab = (index: number | undefined): index is number => Number.isInteger(index) && index! >= 0 && index! < count
  const [current, setCurrent] = useState(0)
  const [applied, setApplied] = useState(0)
  // Tabs often load late, so `initialPage` waits until there is such a tab. A new list of tabs doesn't lead back to it.
  if (initialPage !== applied && isTab(initialPage)) {
    setApplied(initialPage)
    setCurrent(initialPage)
  }
  if (isTab(page) && page !== current) setCurrent(page)
  return [current, setCurrent] as const
}
