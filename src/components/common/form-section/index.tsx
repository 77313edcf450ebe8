import {Fragment} from 'react'
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import {Section} from '@/components/common/section'
import {FormBuilder} from '@/kit/form-builder'
import type {FieldDeclaration, FormBuilderProps} from '@/kit/form-builder'
import {styles} from './style'

interface Props<Values>
  extends FormBuilderProps<Values>, Pick<ComponentProps<typeof Section>, 'title' | 'extra' | 'onTitlePress'> {
  fields: FieldDeclaration[]
}

/** A card to fill in: one row a field, with lines between them. */
export const FormSection = <Values,>({fields, title, extra, onTitlePress, ...form}: Props<Values>) => (
  <Section flush {...{title, extra, onTitlePress}}>
    <FormBuilder<Values> {...form}>
      {fields.map((field, index) => (
        <Fragment key={field.name}>
          {index > 0 && <View style={styles.line} />}
          <FormBuilder.Field labelTextStyle={styles.label} {...field} />
        </Fragment>
      ))}
    </FormBuilder>
  </Section>
)
