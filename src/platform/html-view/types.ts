import type {ReactNode} from 'react'

export interface HtmlViewProps {
  html: string
  /** Leaves out the text's frames, such as videos. In a user's text, they could pass for the mall's own login. */
  isByUser?: boolean | undefined
  /** How far below the text's top its pictures load. It may grow later. Without it, all pictures load at once. */
  picturesUntil?: number | undefined
  /** Another page covers the text, so its videos and sounds stop. */
  isCovered?: boolean | undefined
  /** Takes the place of a text that ends its process again and again. */
  renderError?(retry: () => void): ReactNode
  onHeight?(height: number): void
  /** Called with the address of a pressed link, as it stands in the text. The link doesn't open by itself. */
  onLink?(link: string): void
}
