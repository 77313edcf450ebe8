import type {ReactNode, Ref} from 'react'
import Form, {Field, FormProvider, List, useForm, useWatch} from 'rc-field-form'
import type {FormInstance, FormProps as LibraryProps} from 'rc-field-form'
import {InputField} from './input-field'

export type {FormInstance}
export {Field, InputField, useForm, useWatch}

export interface FieldFormProps<Values = any> extends Pick<
  LibraryProps<Values>,
  'validateMessages' | 'onValuesChange' | 'onFieldsChange' | 'onFinish' | 'onFinishFailed' | 'preserve'
> {
  /** The store that `useForm` returned. Without one the form makes its own, which `ref` reaches. */
  form?: FormInstance<Values>
  initialValues?: {[Name in keyof Values]?: Values[Name] | null | undefined} | undefined
  children?: ReactNode
  ref?: Ref<FormInstance<Values>>
}

/**
 * A form that draws nothing itself: it holds and checks the values of the fields in it. Use it when the controls can be
 * anywhere, as in a filter. For labelled rows use `FormBuilder`, which is built on this one.
 */
export function FieldForm<Values = any>(props: FieldFormProps<Values>) {
  return <Form<Values> {...props} component={false} />
}

FieldForm.Field = Field
FieldForm.InputField = InputField
FieldForm.List = List
FieldForm.FormProvider = FormProvider
FieldForm.useForm = useForm
