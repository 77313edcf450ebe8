/*
 * Shows the picture field empty, filled, with limits and inside a form. The field keeps no
 * addresses of its own, so each demo holds them in a state and passes them back in.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Text, TextInput} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {PictureField} from '.'

const STORED = ['/sandbox/pictures/product/box-1.svg', '/sandbox/pictures/product/jar-3.svg']

/**
 * Returns a component and not an element, so that each entry of the gallery has its own state.
 */
const field = (start: string[], props: ComponentProps<typeof PictureField> = {}) =>
  function FieldDemo() {
    const [addresses, setAddresses] = useState(start)
    return <PictureField {...props} value={addresses} onChange={setAddresses} />
  }

/**
 * `onPending` tells the form whether pictures are still uploading. Until they are done, the button
 * only shows a notice.
 */
function Form() {
  const [addresses, setAddresses] = useState<string[]>([])
  const [isPending, setPending] = useState(false)
  return (
    <>
      <TextInput multiline placeholder="请描述遇到的问题" style={{minHeight: 60, padding: 12, fontSize: 14}} />
      <PictureField maxLength={6} rowNum={3} value={addresses} onChange={setAddresses} onPending={setPending} />
      <Text style={{padding: 12}}>已上传 {addresses.length}/6</Text>
      <Button type="primary" onPress={() => void (isPending ? Toast.info('还有图片未上传') : Toast.success('已提交'))}>
        提交
      </Button>
    </>
  )
}

export default {
  空: field([]),
  已有图片: field(STORED),
  不超过1M: field([], {limit: 1, maxLength: 1}),
  只要PNG: field([], {accept: ['png']}),
  在表单里: Form,
} satisfies Demos
