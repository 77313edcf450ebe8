import type {ReactNode} from 'react'
import {targetOf} from './keys'
import {Steady, SteadyRow} from './steady'

interface Props<Row> {
  rows: readonly Row[]
  /** Draws a row. This is a plain function and not a component, so it must not call hooks. */
  children: (row: Row, index: number) => ReactNode
}

/**
 * Draws the rows of a short list that comes in one answer, such as the cards in `Sections`. As in all lists, rows that
 * have just moved take no press.
 */
export const Rows = <Row extends {id: string | number}>({rows, children}: Props<Row>) => (
  <Steady targets={rows.map((row) => targetOf(row, row.id))}>
    {rows.map((row, index) => (
      <SteadyRow key={row.id} index={index}>
        {children(row, index)}
      </SteadyRow>
    ))}
  </Steady>
)
