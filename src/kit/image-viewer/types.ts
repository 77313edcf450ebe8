import type {ReactNode} from 'react'

export interface ViewedPicture {
  url: string
  /** Stands below the picture. */
  description?: ReactNode
}
