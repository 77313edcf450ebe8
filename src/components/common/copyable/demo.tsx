/*
 * Shows a parcel number that is copied without the words drawn before it.
 */
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Copyable} from '.'

export default {
  运单号: () => (
    <Copyable text="SG7310024458">
      <Text style={{fontSize: 14, lineHeight: 44}}>松果快运：SG7310024458</Text>
    </Copyable>
  ),
} satisfies Demos
