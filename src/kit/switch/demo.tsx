/*
 * Shows the switch in several looks, each once off and once on. `Owned` plays the part of the form
 * that holds the value.
 */
import {useState} from 'react'
import type {Demos} from '@/kit/demo'
import {Flex} from '@/kit/flex'
import {KitIcon} from '@/kit/icon'
import {Switch} from '.'
import type {SwitchProps} from '.'

function Owned({value: first, ...props}: SwitchProps) {
  const [value, setValue] = useState(first)
  // The props come last, so a demo's own `onChange` replaces `setValue`. The value then never
  // changes, and neither does the knob's resting place.
  return <Switch aria-label="默认就诊人" value={value} onChange={setValue} {...props} />
}

const demo = (props: SwitchProps) => () => (
  <Flex style={{gap: 24}}>
    <Owned {...props} />
    <Owned value {...props} />
  </Flex>
)

export default {
  关和开: demo({}),
  不可按: demo({disabled: true}),
  不同意改变: demo({onChange: () => {}}),
  自己的宽度和颜色: demo({width: 50, backgroundActive: '#4cbc90'}),
  文字: demo({width: 56, renderActiveText: true, renderInActiveText: true}),
  大圆钮: demo({
    width: 60,
    barHeight: 32,
    circleSize: 28,
    circleBorderColor: '',
    renderInsideCircle: () => <KitIcon name="tick" size={14} color="#666" />,
  }),
} satisfies Demos
