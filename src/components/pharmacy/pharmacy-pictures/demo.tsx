/*
 * Shows the pharmacy's picture field on its own, with different limits, and inside a form. The
 * single fields keep their value in local state, while the form manages its own.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {FormSection} from '@/components/common/form-section'
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {PharmacyPictures} from '.'

/**
 * One text with a comma, which the field splits into two pictures. It goes with `resType:
 * 'string'`, so changes come back in the same shape.
 */
const STORED = '/sandbox/pictures/product/box-1.svg,/sandbox/pictures/product/jar-3.svg'

/**
 * `value` and `onChange` come after the spread, so the state wins over the value in `props`, which
 * is only the first one.
 */
const field = (props: ComponentProps<typeof PharmacyPictures>) =>
  function FieldDemo() {
    const [value, setValue] = useState(props.value)
    return <PharmacyPictures {...props} value={value} onChange={setValue} />
  }

const InForm = () => (
  <DemoPage>
    <FormSection<{medicine: string; pictures: string}>
      fields={[
        {name: 'medicine', label: '药品', fieldProps: {placeholder: '请输入药品名称'}},
        {
          name: 'pictures',
          label: '药品图片',
          labelAlign: 'top',
          element: PharmacyPictures,
          fieldProps: {resType: 'string', maxSelect: 6},
        },
      ]}
    />
  </DemoPage>
)

export default {
  一张: field({limit: 4}),
  六张: field({value: STORED, resType: 'string', maxSelect: 6}),
  没有说明: field({isShowTip: false, maxSelect: 6}),
  在表单里: InForm,
} satisfies Demos
