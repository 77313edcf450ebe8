import type {ReactNode} from 'react'

export interface ViewedPicture {
  url: string
  /** Shows below the picture. */
  description?: ReactNode
}
