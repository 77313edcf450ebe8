/*
 * Shows the form builder with an address form and a short login form. Field declarations are plain
 * data; `form` turns them and the builder's props into a component with its own ref, through which
 * the buttons below submit and reset. The states at the end vary either the props or the choice of
 * fields.
 */
import {useRef} from 'react'
import {View} from 'react-native'
import {Button} from '@/kit/button'
import {Checkbox} from '@/kit/checkbox'
import {DatePicker} from '@/kit/date-picker'
import type {Demos} from '@/kit/demo'
import {Picker} from '@/kit/picker'
import {Radio} from '@/kit/radio'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {FormBuilder} from '.'
import type {FieldDeclaration, FormBuilderProps, FormHandle} from '.'

/**
 * The keys are the names that the declarations may use. `time` is a list because the picker's
 * value is one, as in `['周末']` below.
 */
interface Address {
  name: string
  mobile: string
  smsCode: string
  detail: string
  time: string[]
  from: Date
  tag: string
  isDefault: boolean
}

/**
 * The order matters, because the states at the end pick fields by position. The name pattern takes
 * 2 to 25 letters, digits, underscores or Chinese characters, so a blank inside a name is refused.
 * The mobile pattern takes 11 digits that begin with 1 and then 3 to 9, so a number that starts
 * with 12 fails.
 */
const fields: FieldDeclaration<Address>[] = [
  {
    name: 'name',
    label: '收货人',
    rules: [
      {required: true, message: '请输入收货人姓名'},
      {pattern: /^[\w\u4e00-\u9fa5]{2,25}$/, message: '请输入正确的收货人姓名'},
    ],
    fieldProps: {placeholder: '姓名'},
  },
  {
    name: 'mobile',
    label: '手机号',
    rules: [
      {required: true, message: '请输入联系方式'},
      {pattern: /^1[3-9]\d{9}$/, message: '请输入正确的联系方式'},
    ],
    fieldProps: {placeholder: '手机号', keyboardType: 'number-pad', maxLength: 11},
  },
  {
    name: 'detail',
    label: '详细地址',
    required: true,
    fieldProps: {inline: false, rows: 2, count: 120, placeholder: '街道、门牌号'},
  },
  {
    name: 'time',
    label: '送货时间',
    element: Picker,
    fieldProps: {data: ['工作日', '周末', '都可以']},
    listItemProps: {arrow: 'horizontal', extra: '请选择'},
  },
  {
    name: 'from',
    label: '最早送达',
    element: DatePicker,
    fieldProps: {mode: 'date', format: 'YYYY-MM-DD'},
    listItemProps: {arrow: 'horizontal'},
  },
  {name: 'tag', label: '标签', initialValue: '家', element: Radio.Group, fieldProps: {options: ['家', '公司', '学校']}},
  {name: 'isDefault', label: '设为默认地址', element: Checkbox, fieldProps: {styles: {icon: {marginRight: 0}}}},
]

/**
 * Each call returns a separate component, so no two states share a form. `shown` falls back to the
 * full address form.
 */
const form = (props: FormBuilderProps<Address>, shown = fields) =>
  function FormDemo() {
    const ref = useRef<FormHandle<Address>>(null)
    const save = async () => {
      // The ref is filled once the form is mounted, and a press can't come before that, hence the
      // `!`.
      const {values} = await ref.current!.submitFields()
      // Without `values` nothing is announced. Otherwise the toast gives the number of keys in
      // them.
      if (values) Toast.info(`已保存：${Object.keys(values).length} 项`)
    }
    return (
      <View style={{gap: 16}}>
        <FormBuilder ref={ref} {...props}>
          <FormBuilder.Fields<Address> fields={shown} />
        </FormBuilder>
        <Button type="primary" onPress={save}>
          保存
        </Button>
        <Button onPress={() => ref.current!.resetFields()}>重填</Button>
      </View>
    )
  }

/**
 * Month 5 is June, as months count from 0. `tag` is left out here; its declaration brings '家' as
 * its own `initialValue`.
 */
const filled = {
  name: '欧阳明月',
  mobile: '13800138000',
  detail: '文三路 478 号华星时代广场 A 座 1202 室',
  time: ['周末'],
  from: new Date(2026, 5, 15),
  isDefault: true,
}

/**
 * Used by the number field alone, so the line falls between it and the code field.
 */
const underlined = {borderBottomWidth: 1, borderBottomColor: '#e5e5e5'}

/** Labels may be elements, and a field may end with a button. */
const login: FieldDeclaration<Address>[] = [
  {
    name: 'mobile',
    label: <Text style={{lineHeight: 32}}>+86</Text>,
    rules: [{required: true, message: '请输入手机号'}],
    fieldProps: {alignment: 'left', placeholder: '手机号', inputStyle: {fontSize: 16, height: 32}, style: underlined},
  },
  {
    name: 'smsCode',
    rules: [{required: true, message: '请输入短信验证码'}],
    fieldProps: {
      alignment: 'left',
      placeholder: '短信验证码',
      maxLength: 6,
      inputStyle: {fontSize: 16, height: 32},
      extra: <Button size="small">获取验证码</Button>,
    },
  },
]

/**
 * The slices count from 0 and leave out their end: `slice(0, 2)` gives `name` and `mobile`, and
 * `slice(3, 6)` gives `time`, `from` and `tag`. The state with labels on top thus skips `detail`
 * and `isDefault`. A field inserted into `fields` shifts these choices.
 */
export default {
  各种输入项: form({}),
  已填写: form({initialValues: filled}),
  错误在输入框下: form({errorNoticeType: 'inline-text'}),
  登录: form({borderRadius: 8}, login),
  标签在上方: form({labelAlign: 'top'}, [...fields.slice(0, 2), ...fields.slice(3, 6)]),
  两列: form({columnNum: 2, labelAlign: 'top'}, fields.slice(0, 2)),
} satisfies Demos
