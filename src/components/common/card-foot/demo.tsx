/*
 * Shows two cards with a foot each, one with a short and one with a long checkbox text, to see how
 * the row copes with it.
 */
import {useState} from 'react'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {CardFoot} from '.'

function Cards() {
  // The index of the default card. One number for both cards means that choosing one unticks the
  // other, and pressing the default again changes nothing.
  const [usual, setUsual] = useState(0)
  return (
    <DemoPage>
      {['设为默认', '设为默认发票抬头，以后的订单都使用它'].map((text, index) => (
        <Section key={text} flush>
          <CardFoot
            text={text}
            about="上海岚穆健康科技有限公司"
            isDefault={index === usual}
            onMakeDefault={() => setUsual(index)}
            onEdit={() => Toast.info('编辑')}
            onRemove={() => Toast.info('删除')}
          />
        </Section>
      ))}
    </DemoPage>
  )
}

export default {
  默认和操作: Cards,
} satisfies Demos
