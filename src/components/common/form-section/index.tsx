/*
 * Lays out declared fields as rows in cards. `FormSection` puts a form inside one card, while
 * `FormSections` puts several cards inside one form, so that they share its values. Both leave the
 * drawing of the fields to `Rows`.
 */
import {Fragment} from 'react'
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import {Section} from '@/components/common/section'
import {FormBuilder} from '@/kit/form-builder'
import type {FieldDeclaration, FormBuilderProps} from '@/kit/form-builder'
import {styles} from './style'

interface Card<Values> extends Pick<ComponentProps<typeof Section>, 'title' | 'extra' | 'onTitlePress'> {
  /**
   * `NoInfer` keeps the declarations from deciding `Values`: they are checked against the type
   * that the other props or a type argument give.
   */
  fields: FieldDeclaration<NoInfer<Values>>[]
}

type Props<Values> = FormBuilderProps<Values> & Card<Values>

export const FormSection = <Values,>({fields, title, extra, onTitlePress, ...form}: Props<Values>) => (
  <Section flush {...{title, extra, onTitlePress}}>
    <FormBuilder<Values> {...form}>
      <Rows fields={fields} />
    </FormBuilder>
  </Section>
)

interface CardsProps<Values> extends FormBuilderProps<Values> {
  cards: Card<Values>[]
}

/**
 * A card without fields is left out together with its title.
 */
export const FormSections = <Values,>({cards, ...form}: CardsProps<Values>) => (
  <FormBuilder<Values> {...form} listBodyStyle={styles.cards}>
    {cards.map(
      ({fields, ...head}, index) =>
        fields.length > 0 && (
          <Section key={index} flush {...head}>
            <Rows fields={fields} />
          </Section>
        ),
    )}
  </FormBuilder>
)

/**
 * Names serve as keys, so they must differ within a card. Three fields get two lines, as the first
 * has none above it. A declaration can replace `labelTextStyle`, because it is spread later.
 */
const Rows = ({fields}: {fields: FieldDeclaration<any>[]}) =>
  fields.map((field, index) => (
    <Fragment key={field.name}>
      {index > 0 && <View style={styles.line} />}
      <FormBuilder.Field<any> labelTextStyle={styles.label} {...field} />
    </Fragment>
  ))
