export interface HtmlViewProps {
  /** A fragment, such as "<p>…</p>". */
  html: string
  /** Is told how high the text is, at first and after each change. */
  onHeight?(height: number): void
  /** Is told of each link that is pressed, as it stands in the text. Nothing else opens it. */
  onLink?(link: string): void
}
