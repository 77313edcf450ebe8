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
    onClose: () => setSheet({...sheet, visible: false}),
  }
}
