/*
 * Shows the choice sheet behind a button, with three choices that each show their own text as a
 * toast.
 */
import {useSheet} from '@/hooks/use-sheet'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {ChoiceSheet} from '.'

const choices = ['仅退款', '退货退款', '换货'].map((text) => ({text, onPress: () => Toast.info(text)}))

function Asking() {
  // The sheet is mounted only once the key is above 0, and a new key gives it fresh state.
  const {key, open, ...sheet} = useSheet()
  return (
    <>
      <Button onPress={open}>申请售后</Button>
      {key > 0 && (
        <ChoiceSheet key={key} {...sheet} title="售后类型" about="布洛芬缓释胶囊 0.3g×20粒 等3件" choices={choices} />
      )}
    </>
  )
}

export default {选择去向: Asking} satisfies Demos
