/*
 * Shows the three fields with a number to type and with a fixed one; `sendCode` succeeds without a
 * request.
 */
import type {Demos} from '@/kit/demo'
import {PhoneProof} from '.'
import {accountTexts} from './texts'

const sendCode = async () => true

export default {
  任意号码: () => <PhoneProof sendCode={sendCode} />,
  自己的号码: () => <PhoneProof ownNumber="19900001234" texts={accountTexts} sendCode={sendCode} />,
} satisfies Demos
