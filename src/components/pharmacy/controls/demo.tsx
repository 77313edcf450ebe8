import {FormSection} from '@/components/common/form-section'
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import type {FieldDeclaration} from '@/kit/form-builder'
import {healthLists} from './health-lists'
import type {HealthList} from './health-lists'
import {SelectModal} from './select-modal'
import {YesNo} from './yes-no'

const labels: Record<HealthList, string> = {
  SPECIAL_LIST: '特殊人群类型',
  ALLERGY_HISTORY_LIST: '过敏史',
  SICK_HISTORY_LIST: '过往病史',
  FAMILY_HISTORY_LIST: '家族病史',
}

const fields: FieldDeclaration[] = [
  {name: 'liver', label: '肝功能是否异常', element: YesNo},
  ...(Object.keys(healthLists) as HealthList[]).map((type) => ({
    name: type,
    label: labels[type],
    element: SelectModal,
    ownsRow: true,
    fieldProps: {type},
  })),
]

const form = (initialValues: object) => () => (
  <DemoPage>
    <FormSection fields={fields} initialValues={initialValues} />
  </DemoPage>
)

export default {
  健康信息: form({}),
  已填写: form({
    liver: 0,
    SPECIAL_LIST: ['无'],
    ALLERGY_HISTORY_LIST: ['青霉素', '海鲜'],
    SICK_HISTORY_LIST: ['高血压', '慢性阻塞性肺病', '肾功能衰竭', '支气管炎'],
  }),
} satisfies Demos
