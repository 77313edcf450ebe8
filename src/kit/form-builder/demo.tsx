import {useRef, useState} from 'react'
import {View} from 'react-native'
import {AddressPicker} from '@/kit/address-picker'
import type {District, RegionSelection} from '@/kit/address-picker'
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

const district = (id: number, name: string, pinyin: string): District => ({id, name, pinyin})

const PROVINCES = 1

/** Districts by their parents. A real page asks its backend for them. */
const districts: Record<string, District[]> = {
  [PROVINCES]: [district(310000, '上海市', 'shanghai'), district(330000, '浙江省', 'zhejiang')],
  310000: [district(310100, '上海市', 'shanghai')],
  310100: [district(310101, '黄浦区', 'huangpu'), district(310115, '浦东新区', 'pudong')],
  330000: [district(330100, '杭州市', 'hangzhou'), district(330200, '宁波市', 'ningbo')],
  330100: [district(330106, '西湖区', 'xihu'), district(330110, '余杭区', 'yuhang')],
  330200: [district(330203, '海曙区', 'haishu'), district(330212, '鄞州区', 'yinzhou')],
}

interface RegionProps {
  value?: RegionSelection
  onChange: (region: RegionSelection) => void
}

/** An editor of the page's own: it takes the field's value and reports the next one. */
function Region({value, onChange}: RegionProps) {
  const [source, setSource] = useState(districts[PROVINCES])
  return (
    <AddressPicker
      level={3}
      mustComplete
      source={source}
      onSelect={({parentId}) => parentId && setSource(districts[parentId])}
      onStepPress={({parentId = PROVINCES}) => setSource(districts[parentId])}
      handleOk={onChange}
      style={{width: '100%'}}
    >
      <Text style={{lineHeight: 44, textAlign: 'right', color: value ? '#222' : '#6E6E6E'}}>
        {value ? `${value.province} ${value.city} ${value.region}` : '请选择'}
      </Text>
    </AddressPicker>
  )
}

const fields: FieldDeclaration[] = [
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
    name: 'region',
    label: '所在地区',
    element: Region,
    rules: [{required: true, type: 'object', message: '请选择所在地区'}],
    listItemProps: {arrow: 'horizontal'},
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

const form = (props: FormBuilderProps, shown = fields) =>
  function FormDemo() {
    const ref = useRef<FormHandle>(null)
    const save = async () => {
      const {values} = await ref.current!.submitFields()
      if (values) Toast.info(`已保存：${Object.keys(values).length} 项`)
    }
    return (
      <View style={{gap: 16}}>
        <FormBuilder ref={ref} {...props}>
          <FormBuilder.Fields fields={shown} />
        </FormBuilder>
        <Button type="primary" onPress={save}>
          保存
        </Button>
        <Button onPress={() => ref.current!.resetFields()}>重填</Button>
      </View>
    )
  }

const filled = {
  name: '欧阳明月',
  mobile: '13800138000',
  region: {province: '浙江省', provinceId: 330000, city: '杭州市', cityId: 330100, region: '西湖区', regionId: 330106},
  detail: '文三路 478 号华星时代广场 A 座 1202 室',
  time: ['周末'],
  from: new Date(2026, 5, 15),
  isDefault: true,
}

const underlined = {borderBottomWidth: 1, borderBottomColor: '#e5e5e5'}

/** Labels may be elements, and fields may have buttons at their end. */
const login: FieldDeclaration[] = [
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

export default {
  收货地址: form({}),
  已填写: form({initialValues: filled}),
  错误在输入框下: form({errorNoticeType: 'inline-text'}),
  登录: form({borderRadius: 8}, login),
  标签在上方: form({labelAlign: 'top'}, [...fields.slice(0, 2), ...fields.slice(4, 7)]),
  两列: form({columnNum: 2, labelAlign: 'top'}, fields.slice(0, 2)),
} satisfies Demos
