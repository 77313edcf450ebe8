/*
 * Shows the field for text and pictures empty, with two pictures and its own wording, and full.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import type {Demos} from '@/kit/demo'
import {TextAndPictures} from '.'

/**
 * Returns a component, not an element, because the value needs state: the field draws what it is
 * given and reports changes.
 */
const field = (start: string[], props?: Partial<ComponentProps<typeof TextAndPictures>>) =>
  function FieldDemo() {
    const [value, setValue] = useState({text: '', images: start})
    return (
      <DemoPage>
        <Section>
          <TextAndPictures {...props} value={value} onChange={setValue} />
        </Section>
      </DemoPage>
    )
  }

/**
 * Six are as many as the field takes, so the whole list shows it full.
 */
const pictures = [1, 2, 3, 4, 5, 6].map((seed) => `/sandbox/pictures/product/box-${seed}.svg`)

export default {
  一般: field([]),
  评价: field(pictures.slice(0, 2), {title: '评价晒单', placeholder: '分享你的看法，给其他人一个参考哦~'}),
  已满: field(pictures),
} satisfies Demos
