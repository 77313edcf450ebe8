/*
 * Describes one picture of the viewer's list: its address and an optional description.
 */
import type {ReactNode} from 'react'

export interface ViewedPicture {
  url: string
  description?: ReactNode
}
