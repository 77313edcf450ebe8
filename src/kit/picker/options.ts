export type PickerValue = string | number | boolean

export interface Option<Value> {
  label: string
  value: Value
}

/** What the wheels show for the values that somebody wants: one value of the result for each column. */
export type Arrange<Value> = (wanted: readonly Value[]) => {columns: Option<Value>[][]; selection: Value[]}

export interface PickerData<Value> {
  /**
   * One column of values or of records; several columns as a list of lists of values; or with `cascader` a tree of
   * records, in which a column shows the children of what is chosen before it. A new list sets wheels without a
   * `value` back to their first rows.
   */
  data: readonly (Value | readonly Value[] | object)[]
  cascader?: boolean
  /** Names of a record's fields: what the wheel shows, what a selection holds, and the records of the next column. */
  labelKey?: string
  valueKey?: string
  childKey?: string
}

type Fields = Record<string, unknown>
const isRecord = (item: unknown): item is Fields => typeof item === 'object' && item !== null && !Array.isArray(item)

/** Reads the options in whichever form they came. Whatever is wanted and not there gives way to the first row. */
export function readOptions<Value extends PickerValue>(props: PickerData<Value>) {
  const {data, cascader, labelKey = 'label', valueKey = 'value', childKey = 'children'} = props
  const toOption = (item: unknown) =>
    isRecord(item)
      ? {label: String(item[labelKey] ?? ''), value: item[valueKey] as Value}
      : {label: String(item), value: item as Value}
  const childrenOf = (item: Fields) => (item[childKey] ?? []) as readonly Fields[]

  const arrangeTree: Arrange<Value> = (wanted) => {
    const columns: Option<Value>[][] = []
    const selection: Value[] = []
    let records = data as readonly Fields[]
    while (records.length) {
      const chosen = records.find((record) => record[valueKey] === wanted[columns.length]) ?? records[0]!
      columns.push(records.map(toOption))
      selection.push(chosen[valueKey] as Value)
      records = childrenOf(chosen)
    }
    return {columns, selection}
  }

  const lists = (Array.isArray(data[0]) ? data : [data]) as (readonly unknown[])[]
  const columns = lists.filter((list) => list.length).map((list) => list.map(toOption))
  const arrangeColumns: Arrange<Value> = (wanted) => ({
    columns,
    selection: columns.map(
      (options, index) => (options.find(({value}) => value === wanted[index]) ?? options[0]!).value,
    ),
  })

  /** The selection in words; nothing while there are no options. */
  const describe = (selection: readonly Value[]) => {
    if (!cascader && !data.length) return undefined
    if (!cascader && !isRecord(data[0])) return selection.join(': ')
    const labels: unknown[] = []
    let records = data as readonly Fields[]
    for (const value of selection) {
      const record = records.find((one) => one[valueKey] === value)
      if (!record) break
      labels.push(record[labelKey])
      records = childrenOf(record)
    }
    return labels.join(', ')
  }

  return {arrange: cascader ? arrangeTree : arrangeColumns, describe}
}
