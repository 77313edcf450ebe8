/** The backend behind the server that sent this page. */
export interface ServedEnvironment {
  name: string
  /** The page's own address: the server passes requests on. */
  url: string
}
