/*
 * Shows forms on demo pages: a patient's fields in one card, once empty and once filled in, and a
 * company's fields spread over two cards. Both patient demos draw the same `fields` and differ
 * only in the initial values handed to `form`. The declarations mix plain entries, which name no
 * element, with `OneOf` and with what `choiceField` and `dateField` build.
 */
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import type {FieldDeclaration} from '@/kit/form-builder'
import {FormSection, FormSections} from '.'
import {choiceField, dateField} from './choice'
import {OneOf} from './one-of'
import {longText} from './rules'

interface Patient {
  name?: string
  mobile?: string
  sex?: string
  delivery?: string
  /**
   * A list, because `choiceField` declares its value as `Value[]`; a bare string wouldn't fit.
   */
  relation?: string[]
  birthday?: Date
  history?: string
}

const fields: FieldDeclaration<Patient>[] = [
  {name: 'name', label: '姓名', required: true, fieldProps: {placeholder: '请输入真实姓名'}},
  {name: 'mobile', label: '手机号', required: true, fieldProps: {placeholder: '请输入手机号'}},
  {
    name: 'sex',
    label: '性别',
    element: OneOf,
    fieldProps: {options: ['女', '男'].map((value) => ({value, label: value}))},
  },
  {
    name: 'delivery',
    label: '配送',
    labelAlign: 'top',
    element: OneOf,
    fieldProps: {options: ['快递', '到店自提'].map((value) => ({value, label: value})), isList: true},
  },
  choiceField({
    name: 'relation',
    label: '关系',
    options: ['本人', '子女', '父母'].map((value) => ({value, label: value})),
  }),
  dateField({name: 'birthday', label: '生日'}),
  {name: 'history', label: '过敏史', fieldProps: {...longText, placeholder: '没有可不填'}},
]

/**
 * Returns a component, not an element, so that each demo binds its own initial values and is
 * rendered later.
 */
const form = (initialValues: Patient) => () => (
  <DemoPage>
    <FormSection fields={fields} initialValues={initialValues} />
  </DemoPage>
)

/**
 * The type argument has to be written out: the fields stand behind `NoInfer`, so their names can't
 * supply it.
 */
const Company = () => (
  <DemoPage>
    <FormSections<{name: string; code: string; funding: string}>
      cards={[
        {
          title: '基本信息',
          fields: [
            {name: 'name', label: '企业名称', required: true},
            {name: 'code', label: '统一社会信用代码', required: true},
          ],
        },
        {
          title: '经营信息',
          fields: [{name: 'funding', label: '注册资本', fieldProps: {extra: '万元', keyboardType: 'decimal-pad'}}],
        },
      ]}
    />
  </DemoPage>
)

/**
 * Months of a `Date` count from 0, so `new Date(1992, 4, 20)` is 20 May 1992.
 */
export default {
  就诊人: form({}),
  已填写: form({
    name: '欧阳明月',
    mobile: '19900001234',
    sex: '女',
    relation: ['子女'],
    birthday: new Date(1992, 4, 20),
    history: '青霉素',
  }),
  几张卡片: Company,
} satisfies Demos
