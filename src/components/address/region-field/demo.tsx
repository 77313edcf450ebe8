/*
 * Shows the region field in a form three times: empty, with a whole region, and with only a
 * province.
 */
import {FormSection} from '@/components/common/form-section'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {DEFAULT_ADDRESS} from '@/constants/address'
import type {Demos} from '@/kit/demo'
import {RegionField} from '.'

/**
 * Without an argument the field's initial value is undefined, and the field shows its placeholder.
 */
const form = (region?: object) => () => (
  <DemoPage>
    <FormSection
      fields={[{name: 'region', label: '所在地区', element: RegionField, ownsRow: true}]}
      initialValues={{region}}
    />
  </DemoPage>
)

export default {
  还没有选择: form(),
  已经选择: form(DEFAULT_ADDRESS),
  只到省份: form({province: '上海市', provinceId: 310000}),
} satisfies Demos
