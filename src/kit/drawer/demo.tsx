/*
 * Shows the drawer on the left, on the right and at 35% of the width. Each demo holds its own open
 * state, which the button sets to true.
 */
import {useState} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Drawer} from '.'
import type {DrawerProps} from '.'

const demo = (props: DrawerProps) =>
  function DrawerDemo() {
    // `onClose` is called with `false`, so the setter can be passed as the handler directly.
    const [isOpen, setOpen] = useState(false)
    return (
      <Drawer visible={isOpen} onClose={setOpen} sidebar={<Text style={{padding: 24}}>点按旁边关闭</Text>} {...props}>
        <Button onPress={() => setOpen(true)}>打开</Button>
      </Drawer>
    )
  }

export default {
  左侧: demo({}),
  右侧: demo({position: 'right'}),
  窄: demo({position: 'right', sidebarStyle: {width: '35%'}}),
} satisfies Demos
