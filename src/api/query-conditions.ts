// Some lists are filtered by conditions, each under the name of its field:
//
//   {
//     couponStatus: {values: ['NOTUSE', 'PART_USE']},
//     coupon: {lastQty: {operator: 'GT', value: 0}},
//     queryParams: {page: {no: 1, size: 10}},
//   }

export interface QueryCondition<Value extends string | number | boolean> {
  value?: Value
  values?: Value[]
  type?: QueryValueType
  operator?: QueryOperator
}

export type QueryValueType = 'One' | 'Collection' | 'Range'

export type QueryOperator =
  | 'EQ'
  | 'NEQ'
  | 'IN'
  | 'NOT_IN'
  | 'LT'
  | 'LTE'
  | 'GT'
  | 'GTE'
  | 'CONTAINS'
  | 'NOT_CONTAINS'
  | 'START_WITH'
  | 'NOT_START_WITH'
  | 'END_WITH'
  | 'NOT_END_WITH'
  | 'JSON_EQ'
  | 'JSON_CONTAINS'
  | 'JSON_OVERLAPS'
  | 'NULL'
  | 'NOT_NULL'

export interface QueryParams {
  /** The first page is 1. */
  page?: {no: number; size: number}
  /** The first of `fields` must be the same as `field`. */
  order?: {field: string; fields: string[]; asc: boolean}
  select?: {fields: SelectedField[]}
}

/** For a related record, `fields` names the fields that are wanted. */
export interface SelectedField {
  name: string
  fields?: SelectedField[]
}
