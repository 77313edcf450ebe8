/** The backend to which the server of this page passes requests on. */
export interface ServedEnvironment {
  /** Empty if the page doesn't name an environment. */
  name: string
  /** The address of the page's own server, to which requests are sent. */
  url: string
}
