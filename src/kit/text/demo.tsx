/*
 * Samples of `Text` and `TextInput`: short, long and cut texts, amounts, and fields in several
 * states. The fields go through `Field`, which keeps what is typed, so they can be tried out.
 */
import {useState} from 'react'
import type {Demos} from '@/kit/demo'
import {createSheet} from '@/kit/theme'
import {Text, TextInput} from '.'
import type {TextInputProps} from '.'

const styles = createSheet({
  price: {fontSize: 20, lineHeight: 28, fontWeight: '500', color: '$color_primary', fontVariant: ['tabular-nums']},
  field: {
    minHeight: 44,
    paddingHorizontal: '$h_spacing_md',
    borderWidth: 1,
    borderColor: '$border_color_base',
    borderRadius: '$radius_md',
    fontSize: '$font_size_caption',
  },
  long: {height: 88, paddingVertical: '$v_spacing_sm', textAlignVertical: 'top'},
  disabled: {color: '#6E6E6E', backgroundColor: '$fill_grey'},
})

/**
 * `value` is only the starting text, and later changes of it are ignored. Props given here replace
 * the defaults above them, `style` included, so a sample that adds to the look must pass
 * `styles.field` again. `value` and `onChangeText` come last, so that no prop can cut the field
 * off from its state.
 */
function Field({value: initial = '', ...props}: TextInputProps) {
  const [value, setValue] = useState(initial)
  return (
    <TextInput
      aria-label="收货人"
      placeholder="请输入收货人姓名"
      placeholderTextColor="#6E6E6E"
      style={styles.field}
      {...props}
      value={value}
      onChangeText={setValue}
    />
  )
}

const LONG = '布洛芬缓释胶囊 0.3g×24粒 用于缓解轻至中度疼痛，如头痛、关节痛、偏头痛、牙痛、肌肉痛、神经痛、痛经'

export default {
  文字: () => <Text>布洛芬缓释胶囊 0.3g×24粒</Text>,
  很长的文字: () => <Text>{LONG}</Text>,
  很长的一行: () => <Text numberOfLines={1}>{LONG}</Text>,
  // Both amounts have the same number of characters. With digits of equal width their points stand
  // in one column, although "1" is narrower than "9" in many fonts.
  金额: () => <Text style={styles.price}>{'¥12,999.00\n¥11,111.11'}</Text>,
  输入框: () => <Field />,
  已填写: () => <Field value="欧阳明月" />,
  不可填写: () => <Field value="欧阳明月" editable={false} style={[styles.field, styles.disabled]} />,
  多行输入: () => <Field value={LONG} multiline style={[styles.field, styles.long]} />,
} satisfies Demos
