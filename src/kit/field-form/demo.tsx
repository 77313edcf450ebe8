/*
 * Shows a form used as a filter: two price inputs and a checkbox, with buttons that reset or
 * submit it. The layout is made of plain views, since the form draws nothing, and the checkbox is
 * bound through `checked` instead of `value`.
 */
import {View} from 'react-native'
import {Button} from '@/kit/button'
import {Checkbox} from '@/kit/checkbox'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {FieldForm} from '.'

const row = {flexDirection: 'row', alignItems: 'center', gap: 12} as const
/**
 * The radius is half the height, 36 / 2 = 18, which makes the ends fully round.
 */
const price = {flex: 1, height: 36, borderRadius: 18, textAlign: 'center', backgroundColor: '#f7f7f7'} as const

/** The form of a filter: its controls can be placed anywhere, and the form holds their values. */
function Filters() {
  // Passing this store as `form` ties the fields to the buttons' `resetFields` and `submit`.
  // `JSON.stringify` drops undefined values, so an untouched field is missing from the toast.
  const [form] = FieldForm.useForm()
  return (
    <FieldForm form={form} onFinish={(values) => void Toast.info(JSON.stringify(values))}>
      <View style={{gap: 16}}>
        <View style={row}>
          <FieldForm.InputField name="lowest" text="最低价" keyboardType="number-pad" style={price} />
          <FieldForm.InputField name="highest" text="最高价" keyboardType="number-pad" style={price} />
        </View>
        <FieldForm.Field name="inStock" valuePropName="checked">
          <Checkbox>仅看有货</Checkbox>
        </FieldForm.Field>
        <View style={row}>
          <Button onPress={() => form.resetFields()}>重置</Button>
          <Button type="primary" onPress={() => form.submit()}>
            确定
          </Button>
        </View>
      </View>
    </FieldForm>
  )
}

export default {筛选: Filters} satisfies Demos
