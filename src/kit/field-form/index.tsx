import type {ReactNode, Ref} from 'react'
import Form, {Field, FormProvider, List, useForm} from 'rc-field-form'
import type {FormInstance, FormProps as LibraryProps} from 'rc-field-form'
import {InputField} from './input-field'

export type {FormInstance}
export {Field, InputField, useForm}

export interface FieldFormProps<Values = any> extends Pick<
  LibraryProps<Values>,
  | 'initialValues'
  | 'validateMessages'
  | 'onValuesChange'
  | 'onFieldsChange'
  | 'onFinish'
  | 'onFinishFailed'
  | 'preserve'
> {
  /** What `useForm` gave. Without it the form makes its own, which `ref` reaches. */
  form?: FormInstance<Values>
  children?: ReactNode
  ref?: Ref<FormInstance<Values>>
}

/** Holds the values of the fields in it, by their names, and checks them. It draws nothing itself. */
export function FieldForm<Values = any>(props: FieldFormProps<Values>) {
  return <Form<Values> {...props} component={false} />
}

FieldForm.Field = Field
FieldForm.InputField = InputField
FieldForm.List = List
FieldForm.FormProvider = FormProvider
FieldForm.useForm = useForm
