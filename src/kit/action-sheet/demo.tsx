/*
 * Opens a sheet with or without a title and shows the answer in a toast: the action's key, such as
 * `camera`, or a fixed text for null.
 */
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {chooseAction} from '.'

const opener = (title?: string) => () => {
  const open = async () => {
    const action = await chooseAction({title, actions: {camera: '拍照', album: '从相册选择'}, cancel: '取消'})
    Toast.info(action ?? '没有选择')
  }
  return <Button onPress={() => void open()}>打开</Button>
}

export default {
  带标题: opener('请选择'),
  没有标题: opener(),
} satisfies Demos
