import type {FormInstance} from '@/kit/field-form'

export interface Failure<Values = any> {
  values: Values
  /** In the order in which the fields joined the form. */
  errorFields: {name: (string | number)[]; errors: string[]}[]
  /** Another check has begun since. */
  outOfDate: boolean
}

/** The filled values, or what is wrong. */
export type Answer<Values> = {values: Values; error?: undefined} | {error: Failure<Values>; values?: undefined}

interface Options {
  /** Leaves the fields' own errors as they are. */
  validateOnly?: boolean
  recursive?: boolean
  dirty?: boolean
}

/** Checks the named fields, or all. Never rejects. */
export async function check<Values>(
  form: FormInstance<Values>,
  names?: readonly string[],
  options?: Options,
): Promise<Answer<Values>> {
  try {
    const checked = names ? form.validateFields([...names] as never, options) : form.validateFields(options)
    return {values: onlyFilled(await checked)}
  } catch (reason) {
    const error = reason as Failure<Values>
    // When another check begins before this one ends, this one counts as failed although all is well.
    return error.errorFields.length ? {error} : {values: onlyFilled(error.values)}
  }
}

const isFilled = (value: unknown) => value !== undefined && value !== null && value !== ''

const onlyFilled = <Values>(values: Values) =>
  Object.fromEntries(Object.entries(values as object).filter(([, value]) => isFilled(value))) as Values
