/** The backend to which the server of this page passes requests on. */
export interface ServedEnvironment {
  /** Empty if the page doesn't name an environment. */
  name: string
  url: string
}
