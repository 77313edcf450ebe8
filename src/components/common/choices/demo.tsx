/*
 * Shows a list of reasons to choose from, with the icon on either side.
 */
import {useState} from 'react'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import type {Demos} from '@/kit/demo'
import {Choices} from '.'

/**
 * The label doubles as the value, so `chosen` holds the text itself.
 */
const choices = ['没有使用诉求/注销多余账号', '换了新手机号', '其他'].map((label) => ({value: label, label}))

/**
 * Returns a component, so each demo keeps its own choice. Nothing is chosen at first.
 */
const demo = (position: 'left' | 'right') =>
  function Reasons() {
    const [chosen, choose] = useState<string>()
    return (
      <DemoPage>
        <Section flush title="原因">
          <Choices question="原因" {...{choices, chosen, position}} onChoose={choose} />
        </Section>
      </DemoPage>
    )
  }

export default {图标在右: demo('right'), 图标在左: demo('left')} satisfies Demos
