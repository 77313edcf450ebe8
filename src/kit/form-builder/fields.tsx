/*
 * Lays out the declared fields of a form and connects them to its store. `Fields` sets the columns
 * and hands each declaration to `Field`, which prepares the label and the rules and then chooses
 * an editor: one for an `element`, one for text. The editor is drawn inside `FieldForm.Field`,
 * from which it gets its binding. A custom element skips that step and gets its settings as props.
 */
import {cloneElement, isValidElement, use} from 'react'
import type {ReactElement, ReactNode} from 'react'
import {View} from 'react-native'
import {FieldForm} from '@/kit/field-form'
import type {Binding} from '@/kit/field-form/input-field'
import {InlineText} from '@/kit/inline-text'
import {getComponentLocale} from '@/kit/locale'
import {FormContext} from './context'
import type {FieldDeclaration} from './declaration'
import {ElementEditor} from './element-editor'
import {Label} from './label'
import {styles} from './style'
import {TextEditor} from './text-editor'

interface FieldsProps<Values> {
  fields: readonly FieldDeclaration<Values>[]
  columnNum?: number
}

/** Draws a list of fields in equally wide columns. */
export function Fields<Values>(props: FieldsProps<NoInfer<Values>>): ReactNode
export function Fields({fields, ...props}: FieldsProps<any>) {
  // `use` may stand in a default value, because React allows it to be called conditionally, unlike
  // other hooks. With three columns a field is 100 / 3, about 33.33%, wide. A hidden field stays
  // mounted, so its value still belongs to the form.
  const {columnNum = use(FormContext)!.columnNum} = props
  return (
    <View style={styles.fields}>
      {fields.map((field, index) => (
        <View
          key={`field-${index}`}
          testID={`field-${index}`}
          style={[{width: `${100 / columnNum}%`}, field.style, field.hide && styles.hidden]}
        >
          <Field<any> {...field} />
        </View>
      ))}
    </View>
  )
}

/**
 * Draws one field in a form. The field's name is checked against the type of the form's values, which has to be named:
 * `<FormBuilder.Field<Values> name="mobile" />`.
 */
export function Field<Values>(field: FieldDeclaration<NoInfer<Values>>): ReactNode
export function Field(field: FieldDeclaration<any>) {
  const form = use(FormContext)!
  const texts = getComponentLocale({}, 'Form')
  const {name, label, rules = [], required = false, labelAlign = form.labelAlign ?? 'inline'} = field
  const {initialValue, dependencies, normalize, validateTrigger} = field
  // Either way of asking for a value brings the star. The standard rule is added further down just
  // when no rule has `required` yet, so a rule with its own message gets no second one beside it.
  const isRequired = rules.some((rule) => rule.required)
  const shownLabel = !!label && <Label {...field} isRequired={isRequired || required} />
  const isInline = labelAlign === 'inline'
  const above = labelAlign === 'top' && shownLabel && <View style={styles.labelAbove}>{shownLabel}</View>

  if (field.type === 'custom') {
    const {element, fieldProps, type} = field
    if (!isValidElement(element)) return null
    // `cloneElement` lets these replace props of the same name on the element, even with
    // undefined, as for `label` when it stands above.
    const given = {label: isInline ? label : undefined, rules, required, fieldProps, name, type}
    return (
      <>
        {above}
        {cloneElement(element as ReactElement<typeof given>, given)}
      </>
    )
  }
  return (
    <>
      {above}
      <FieldForm.Field
        {...{name, initialValue, dependencies, normalize, validateTrigger}}
        rules={required && !isRequired ? [...rules, {required}] : rules}
        messageVariables={{label: typeof label === 'string' ? label : texts.thisField}}
      >
        {(control, {errors}) => {
          const binding = control as Binding
          const editor = field.element ? (
            <ElementEditor {...{field, binding, rules}} label={isInline && shownLabel} />
          ) : (
            <TextEditor {...{field, binding, isInline}} label={shownLabel} />
          )
          // The row is known by the field's name, so that a refused submit can show a field that
          // has no text input to focus.
          return (
            <View ref={form.rows.at(name)}>
              {editor}
              {form.showsErrors && errors.length > 0 && (
                <InlineText type="error" text={errors[0]} style={styles.error} />
              )}
            </View>
          )
        }}
      </FieldForm.Field>
    </>
  )
}
