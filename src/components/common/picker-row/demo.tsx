/*
 * Shows one picker row in a section, with the choice held by the demo. It starts undefined, so the
 * placeholder is what shows first.
 */
import {useState} from 'react'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import type {Demos} from '@/kit/demo'
import {PickerRow} from '.'

/**
 * Label and value are the same text here.
 */
const options = ['商品破损', '与描述不符', '不想要了'].map((label) => ({value: label, label}))

function Reason() {
  const [chosen, choose] = useState<string>()
  return (
    <DemoPage>
      <Section>
        <PickerRow label="售后原因" placeholder="请选择" options={options} chosen={chosen} onChoose={choose} />
      </Section>
    </DemoPage>
  )
}

export default {选原因: Reason} satisfies Demos
