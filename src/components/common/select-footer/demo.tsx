/*
 * Plays a list of three rows: the checkbox switches the count between 3 and 0, and deleting only
 * shows a toast.
 */
import {useState} from 'react'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {SelectFooter} from '.'

function OfThree() {
  const [count, setCount] = useState(3)
  return (
    <SelectFooter
      count={count}
      isAll={count === 3}
      onCheckAll={(isChecked) => setCount(isChecked ? 3 : 0)}
      onDelete={() => void Toast.info('已删除')}
    />
  )
}

export default {全选: OfThree} satisfies Demos
