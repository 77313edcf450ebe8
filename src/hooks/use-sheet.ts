import {useState} from 'react'

/**
 * For a sheet that starts afresh each time it is opened, and stays mounted until it has slid away:
 *
 *     const {key, open, ...sheet} = useSheet()
 *     {key > 0 && <PackSheet key={key} {...sheet} />}
 */
export function useSheet() {
  const [sheet, setSheet] = useState({key: 0, visible: false})
  return {
    ...sheet,
    open: () => setSheet({key: sheet.key + 1, visible: true}),
    // The answer to a press in the last sheet may come when the next one is open already.
    onClose: () => setSheet((now) => (now.key === sheet.key ? {...now, visible: false} : now)),
  }
}
