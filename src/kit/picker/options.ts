export type PickerValue = string | number | boolean

export interface Option<Value> {
  label: string
  value: Value
}

/** Returns the columns for the wanted values, and the value that is selected in each column. */
export type Arrange<Value> = (wanted: readonly Value[]) => {columns: Option<Value>[][]; selection: Value[]}

export interface PickerData<Value> {
  /**
   * A list of values or of records makes one column, and a list of such lists makes several. With `cascader` the data
   * is a tree of records, and each column shows the children of the record chosen before it. New data sets wheels
   * without a `value` back to their first rows, unless the person has turned them.
   */
  data: readonly (Value | readonly Value[] | object)[]
  cascader?: boolean
  labelKey?: string
  valueKey?: string
  childKey?: string
}

type Fields = Record<string, unknown>
const isRecord = (item: unknown): item is Fields => typeof item === 'object' && item !== null && !Array.isArray(item)

/** If a wanted value doesn't exist, the first one is selected. */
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
