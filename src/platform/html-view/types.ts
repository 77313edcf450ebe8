export interface HtmlViewProps {
  html: string
  onHeight?(height: number): void
  /** Called with the address of a pressed link, as it stands in the text. The link doesn't open by itself. */
  onLink?(link: string): void
}
