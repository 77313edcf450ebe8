/*
 * Shows the health controls inside a form, once empty and once filled in.
 */
import {FormSection} from '@/components/common/form-section'
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import type {ElementField, FieldDeclaration} from '@/kit/form-builder'
import type {HealthList} from './health-lists'
import {HealthPicker} from './health-picker'
import {YesNo} from './yes-no'

/**
 * The keys double as the names of the form's fields, and each list is missing until something is
 * chosen.
 */
type Health = Partial<Record<HealthList, string[]>> & {liver?: number}

/**
 * Uses `type` both as the field's name and as the picker's list, so the two can't drift apart.
 */
const list = <Type extends HealthList>(type: Type, label: string): ElementField<Type, string[]> => ({
  name: type,
  label,
  element: HealthPicker,
  ownsRow: true,
  fieldProps: {type},
})

const fields: FieldDeclaration<Health>[] = [
  {name: 'liver', label: '肝功能是否异常', element: YesNo},
  list('SPECIAL_LIST', '特殊人群类型'),
  list('ALLERGY_HISTORY_LIST', '过敏史'),
  list('SICK_HISTORY_LIST', '过往病史'),
  list('FAMILY_HISTORY_LIST', '家族病史'),
]

/**
 * Returns a component, because a demo is rendered later and not while this module loads.
 */
const form = (initialValues: Health) => () => (
  <DemoPage>
    <FormSection fields={fields} initialValues={initialValues} />
  </DemoPage>
)

/**
 * In the filled form `liver: 0` is the answer "no", not a missing one. The family's history is
 * left out, so its picker starts without a choice.
 */
export default {
  健康信息: form({}),
  已填写: form({
    liver: 0,
    SPECIAL_LIST: ['无'],
    ALLERGY_HISTORY_LIST: ['青霉素', '海鲜'],
    SICK_HISTORY_LIST: ['高血压', '慢性阻塞性肺病', '肾功能衰竭', '支气管炎'],
  }),
} satisfies Demos
