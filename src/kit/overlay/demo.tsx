/*
 * Shows the overlay once for each way of appearing, each time behind a button that opens it.
 */
import {useState} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Overlay} from '.'
import type {OverlayProps} from '.'

/**
 * Returns a component, so each entry has its own open state. `props` are spread last and thereby
 * win over the defaults here.
 */
const demo = (props: OverlayProps) =>
  function OverlayDemo() {
    const [isOpen, setOpen] = useState(false)
    return (
      <>
        <Button onPress={() => setOpen(true)}>打开</Button>
        <Overlay
          visible={isOpen}
          onPress={() => setOpen(false)}
          style={{justifyContent: 'center', alignItems: 'center'}}
          {...props}
        >
          <Text style={{padding: 24, backgroundColor: '#fff'}}>点按旁边即可关闭</Text>
        </Overlay>
      </>
    )
  }

export default {
  淡入: demo({}),
  从下方淡入: demo({animation: 'fadeInUp'}),
  浅色遮罩: demo({opacity: 0.3}),
  没有遮罩: demo({mask: false}),
  没有动画: demo({animation: false}),
} satisfies Demos
