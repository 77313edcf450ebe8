export interface HtmlViewProps {
  html: string
  /** Called with the text's height, at first and after each change. */
  onHeight?(height: number): void
  /**
   * Called with the address of each link that is pressed, as it stands in the text. The link doesn't open by itself.
   */
  onLink?(link: string): void
}
