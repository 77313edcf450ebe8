import type {FormInstance} from '@/kit/field-form'

export interface Failure<Values = any> {
  values: Values
  /** The fields that were refused, in the order in which they joined the form. */
  errorFields: {name: (string | number)[]; errors: string[]}[]
  /** True if another check began before this one ended. */
  outOfDate: boolean
}

/** The values of the filled fields, or what is wrong. */
export type Answer<Values> = {values: Values; error?: undefined} | {error: Failure<Values>; values?: undefined}

interface Options {
  /** The check shows no errors at the fields. */
  validateOnly?: boolean
  recursive?: boolean
  dirty?: boolean
}

/** Checks the named fields, or all of them. The promise never rejects. */
export async function check<Values>(
  form: FormInstance<Values>,
  names?: readonly (keyof Values & string)[],
  options?: Options,
): Promise<Answer<Values>> {
  try {
    const checked = names ? form.validateFields([...names] as never, options) : form.validateFields(options)
    return {values: onlyFilled(await checked)}
  } catch (reason) {
    const error = reason as Failure<Values>
    // The library reports a check as failed if another one begins before it ends. Without refused fields, the values
    // are fine.
    return error.errorFields.length ? {error} : {values: onlyFilled(error.values)}
  }
}

const isFilled = (value: unknown) => value !== undefined && value !== null && value !== ''

const onlyFilled = <Values>(values: Values) =>
  Object.fromEntries(Object.entries(values as object).filter(([, value]) => isFilled(value))) as Values
