/*
 * Samples of the picture viewer: each entry is a component with a button that mounts the viewer
 * over a shared list of pictures. Closing unmounts the viewer, so the next opening begins again at
 * the entry's own `index`.
 */
import {useState} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {KitIcon} from '@/kit/icon'
import {Tag} from '@/kit/tag'
import {Toast} from '@/kit/toast'
import {ImageViewer} from '.'

const LONG = '收到货了，包装很严实，日期也新。药师还专门打电话提醒了用法用量，给家里老人买的，下次还会在这里买。'
const picture = (name: string) => `/sandbox/pictures/${name}.svg`

/**
 * The second text is repeated 12 times, which is enough to scroll.
 */
const pictures = [
  {url: picture('product/box-1'), description: '处方药依法规不展示包装'},
  {url: picture('poster/换季不换季 家里常备感冒药'), description: LONG.repeat(12)},
  {url: picture('product/jar-3'), description: <Tag>追加评价</Tag>},
  {url: picture('banner/满减 199 减 20')},
  {url: '/no/such/picture.png'},
]

/**
 * `props` are spread after `data` but before `onClose`, so an entry can replace the pictures but
 * not the way its viewer closes.
 */
const viewer = (props: Partial<Parameters<typeof ImageViewer>[0]>) =>
  function ViewerDemo() {
    const [isOpen, setOpen] = useState(false)
    return (
      <>
        <Button onPress={() => setOpen(true)}>打开</Button>
        {isOpen && <ImageViewer data={pictures} {...props} onClose={() => setOpen(false)} />}
      </>
    )
  }

export default {
  多张: viewer({}),
  从第三张开始: viewer({index: 2}),
  一张: viewer({data: pictures.slice(0, 1)}),
  点图关闭: viewer({closeOnPress: true}),
  带操作: viewer({
    operation: {icon: <KitIcon name="ashcan1" size={32} />, label: '删除', onPress: () => void Toast.info('删除')},
  }),
  长按保存: viewer({saveToLocalByLongPress: true}),
} satisfies Demos
