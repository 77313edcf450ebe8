/** The backend behind the server that sent this page. */
export interface ServedEnvironment {
  /** Empty if the page names none. */
  name: string
  /** The page's own address: the server passes requests on. */
  url: string
}
