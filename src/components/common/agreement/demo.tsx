/*
 * Shows the agreement checkbox with a short and a long title.
 */
import {useState} from 'react'
import type {Demos} from '@/kit/demo'
import {Agreement} from '.'

/**
 * Returning a component gives each demo its own state.
 */
const demo = (title: string) =>
  function AgreementDemo() {
    const [isAgreed, setAgreed] = useState(false)
    return <Agreement label="我已阅读并同意" article={{id: 1, title}} isAgreed={isAgreed} onChange={setAgreed} />
  }

export default {
  协议: demo('用户协议'),
  很长的标题: demo('线上商城平台商家入驻及经营服务协议（二〇二六年修订版）'),
} satisfies Demos
