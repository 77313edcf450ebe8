/*
 * Demos of the dialog that offers a member card, each behind a button that opens it: one as a
 * customer sees it, one with the texts for staff.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {MemberCardModal} from '.'

/**
 * `visible` and `onClose` come after the spread, so `props` can't override them.
 */
const demo = (props: Partial<ComponentProps<typeof MemberCardModal>> = {}) =>
  function Demo() {
    const [isVisible, setVisible] = useState(false)
    return (
      <>
        <Button onPress={() => setVisible(true)}>打开</Button>
        <MemberCardModal {...props} visible={isVisible} onClose={() => setVisible(false)} />
      </>
    )
  }

export default {
  顾客自己: demo(),
  员工帮顾客: demo({tipText: '帮顾客领取一张会员卡吧！', cancelText: '跳过'}),
} satisfies Demos
