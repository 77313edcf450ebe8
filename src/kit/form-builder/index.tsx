import {use, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react'
import type {ComponentProps, ReactNode, Ref} from 'react'
import {AccessibilityInfo} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {mapValues} from 'es-toolkit/object/mapValues'
import {pick} from 'es-toolkit/object/pick'
import {FieldForm, useForm} from '@/kit/field-form'
import type {FieldFormProps, FormInstance} from '@/kit/field-form'
import {ScrollerContext, Spots} from '@/kit/keyboard-scroll-view/spots'
import {List} from '@/kit/list'
import {getComponentLocale} from '@/kit/locale'
import {isIOS} from '@/kit/platform'
import {Toast} from '@/kit/toast'
import {check} from './check'
import type {Answer, Failure} from './check'
import {FormContext} from './context'
import type {FormSettings, LabelAlign, Trigger} from './context'
import {Field, Fields} from './fields'
import {pickUntouched} from './late-answer'
import type {Filling} from './late-answer'

export type {DrawRow, ElementField, FieldDeclaration, Rule, TextField} from './declaration'

export interface FormHandle<Values = any> extends FormInstance<Values> {
  /**
   * Checks the named fields, or all, and returns the values of those that are filled. If a field is refused, the person
   * is told why, and there are no `values`. The promise never rejects.
   */
  submitFields: (
    names?: readonly (keyof Values & string)[],
    options?: Parameters<typeof check>[2],
  ) => Promise<Answer<Values>>
  /**
   * Fills in an answer that may come late. What the person has typed or chosen since the form opened, or since the last
   * `remember`, stays. The fields in `about`, such as a name, tell whom the form is about: if that is somebody else by
   * now, the form stays as it is, and the result is false.
   */
  fillIn(answer: Filling<Values>, about?: readonly (keyof Values)[]): boolean
  /**
   * Call this when you ask a question whose answer may replace what is in the form, or in the named fields, at this
   * moment.
   */
  remember(names?: readonly (keyof Values)[]): void
}

interface ErrorToast {
  /** Shows in place of the first error's text. */
  content?: string
  duration?: number
  onClose?: () => void
  mask?: boolean
  maskStyle?: StyleProp<ViewStyle>
  numberOfLines?: number
}

export interface FormBuilderProps<Values = any> extends Omit<FieldFormProps<Values>, 'ref' | 'onFinishFailed'> {
  /** "top" puts the labels above the fields, and draws no list around them. */
  labelAlign?: LabelAlign
  /** The number of columns in `FormBuilder.Fields`. */
  columnNum?: number
  borderRadius?: number
  errorNoticeType?: 'toast' | 'inline-text' | 'none'
  errorToastConfig?: ErrorToast
  onFinishFailed?: (failure: Failure<Values>) => void
  /**
   * Called with whether all fields would pass. `passesVerifyTrigger` says when: at each change, or when a text field
   * gains or loses the focus.
   */
  passesVerifyFun?: (passes: boolean) => void
  passesVerifyTrigger?: true | Trigger
  listStyle?: StyleProp<ViewStyle>
  listStyles?: ComponentProps<typeof List>['styles']
  listBodyStyle?: StyleProp<ViewStyle>
  children?: ReactNode
  ref?: Ref<FormHandle<Values>>
}

/**
 * A form of labelled rows: it holds their values, checks them, and tells the person what is wrong. For controls in any
 * other layout use `FieldForm`.
 */
export function FormBuilder<Values = any>({
  errorNoticeType = 'toast',
  columnNum = 1,
  ...props
}: FormBuilderProps<Values>) {
  const {labelAlign, borderRadius = 0, listStyle, listStyles, listBodyStyle, children, ref, ...rest} = props
  const {errorToastConfig: toast = {}, passesVerifyFun, passesVerifyTrigger = true, ...library} = rest
  const {required, mismatch, tooLong} = getComponentLocale({}, 'Form')
  const [form] = useForm<Values>(props.form)
  const [inputs] = useState<FormSettings['inputs']>(() => new Map())
  const scroller = use(ScrollerContext)
  const [rows] = useState(() => new Spots<string>(scroller))
  const [wasRefused, setRefused] = useState(false)

  const submitFields: FormHandle<Values>['submitFields'] = async (names, options) => {
    for (const [name, {tidy}] of inputs) {
      const typed = form.getFieldValue(name as never)
      if (tidy && typed) form.setFieldValue(name as never, tidy(typed) as never)
    }
    const answer = await check(form, names, options)
    if (!answer.error) {
      props.onFinish?.(answer.values)
      return answer
    }
    const [{name, errors}] = answer.error.errorFields as [Failure['errorFields'][0]]
    if (errorNoticeType === 'toast') {
      const {content = errors[0], duration, onClose, mask, maskStyle, numberOfLines} = toast
      Toast.info(content, duration, onClose, mask, maskStyle, numberOfLines)
    } else if (errorNoticeType === 'inline-text' && isIOS) {
      AccessibilityInfo.announceForAccessibility(errors[0]!) // iOS has no live regions.
    }
    setRefused(true)
    const input = inputs.get(name.join())
    if (input) input.element.focus()
    else rows.show(name.join())
    props.onFinishFailed?.(answer.error)
    return answer
  }

  /** What the form would show if the person had touched nothing since the last `remember`. */
  const untouched = useRef<Filling<Values>>(undefined)
  const remember: FormHandle<Values>['remember'] = (names) => {
    const now: Filling<Values> = form.getFieldsValue(true)
    untouched.current = names ? {...untouched.current, ...pick(now, names)} : now
  }
  const tidyAll = <Part extends object>(values: Part) =>
    mapValues(values, (value: unknown, name) =>
      typeof value === 'string' ? (inputs.get(name as string)?.tidy?.(value) ?? value) : value,
    ) as Part
  const fillIn: FormHandle<Values>['fillIn'] = (answer, about) => {
    const before = tidyAll(untouched.current ?? {})
    // People who type their own number with a small "x", or their name with a blank, are still the same people.
    const part = pickUntouched(tidyAll(answer), {now: tidyAll(form.getFieldsValue(true)), before, about})
    if (!part) return false
    form.setFieldsValue(part as never)
    untouched.current = {...before, ...part}
    return true
  }

  // The methods go onto the store, so that a page that made the store with `useForm` can call them there.
  useLayoutEffect(() => {
    Object.assign(form, {submitFields, fillIn, remember})
    if (!untouched.current) remember()
  })
  useImperativeHandle(ref, () => form as FormHandle<Values>, [form])

  const trigger = passesVerifyTrigger === true ? 'onChange' : passesVerifyTrigger
  const settings = {
    form,
    labelAlign,
    columnNum,
    inputs,
    rows,
    // Errors show only after the first try to submit, not while somebody is still typing.
    showsErrors: errorNoticeType === 'inline-text' && wasRefused,
    async reportPasses(moment: Trigger) {
      if (passesVerifyFun && moment === trigger) {
        passesVerifyFun(!(await check(form, undefined, {validateOnly: true})).error)
      }
    },
  }
  const fields = <FormContext value={settings}>{children}</FormContext>
  return (
    <FieldForm<Values>
      {...library}
      form={form}
      validateMessages={{required, pattern: {mismatch}, string: {max: tooLong}, ...props.validateMessages}}
    >
      {labelAlign === 'top' ? (
        fields
      ) : (
        <List style={listStyle} styles={listStyles} listBodyStyle={[listBodyStyle, {borderRadius}]}>
          {fields}
        </List>
      )}
    </FieldForm>
  )
}

FormBuilder.Fields = Fields
FormBuilder.Field = Field
