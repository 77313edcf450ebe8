/*
 * Turns the messages read by `readReport` into a height, which stays 1 until the first report
 * brings one, and into calls of the owner's callbacks.
 */
import {useState} from 'react'
import {readReport} from './page'
import type {HtmlViewProps} from './types'

export function useReports({onHeight, onLink}: HtmlViewProps) {
  const [height, setHeight] = useState(1)
  function receive(message: unknown) {
    const report = readReport(message)
    if (report.link !== undefined) onLink?.(report.link)
    if (report.height === undefined) return
    setHeight(report.height)
    onHeight?.(report.height)
  }
  return [height, receive] as const
}
