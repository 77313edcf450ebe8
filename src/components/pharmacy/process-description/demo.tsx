/*
 * Shows the explanation of buying a prescription medicine with its buttons, without them, and with
 * other notes below the steps.
 */
import {View} from 'react-native'
import {themes} from '@/constants/themes'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {ProcessDescription} from '.'

/**
 * Returns a component that puts the card on the page's background colour, against which its white
 * shape shows.
 */
const demo = (props: Parameters<typeof ProcessDescription>[0]) => () => (
  <View style={{padding: 12, backgroundColor: themes.$colorBackground}}>
    <ProcessDescription {...props} />
  </View>
)

export default {
  购买前: demo({onOk: () => Toast.info('继续购买'), onCancel: () => Toast.info('不买了')}),
  只作说明: demo({title: '处方药购买流程说明', isShowAction: false}),
  自己的说明: demo({
    titleStyle: {textAlign: 'center'},
    descChildren: () => <Text>用药期间如有不适，请立即停药并及时到当地医院就诊。</Text>,
  }),
} satisfies Demos
