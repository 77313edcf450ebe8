/*
 * Shows the loading indicator in several looks, and as an overlay that a button opens for three
 * seconds.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {Loading} from '.'

/**
 * Returns a component and not an element, so that each demo keeps its own open state.
 */
const toast = (text?: string, onOpen?: () => void) =>
  function LoadingToast() {
    const [isOpen, setOpen] = useState(false)
    const open = () => {
      setOpen(true)
      // This fires while `visible` is still true, which shows how `Loading` hides its square as
      // long as a toast is open.
      if (onOpen) setTimeout(onOpen, 500)
      setTimeout(() => setOpen(false), 3000)
    }
    return (
      <>
        <Button onPress={open}>显示三秒</Button>
        <Loading toast visible={isOpen} text={text} />
      </>
    )
  }

export default {
  静置: () => <Loading />,
  小号: () => <Loading size="normal" text="加载中" textDirection="right" />,
  文字在上: () => <Loading text="加载中" textDirection="top" />,
  深色背景: () => (
    <View style={{padding: 12, backgroundColor: '#333'}}>
      <Loading text="加载中" theme="reverse" />
    </View>
  ),
  浮层: toast(),
  浮层带文字: toast('正在加载...'),
  浮层上的提示: toast('上传中', () => Toast.info('图片已压缩')),
} satisfies Demos
