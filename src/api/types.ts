export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

export type Placement = 'body' | 'query' | 'header' | 'formData'

export interface RequestOptions {
  method?: Method
  /** The one argument of an endpoint; `payloadIn` says where its fields travel. */
  payload?: unknown
  payloadIn?: Placement | {[Place in 'body' | 'query' | 'header']?: readonly string[]}
  /** The query of a GET, the JSON body of anything else. */
  data?: object
  body?: unknown
  headers?: Record<string, string>
  /** No toast and no maintenance page on a failure. */
  quiet?: boolean
  cache?: 'default'
  ignoreMerchantId?: boolean
  /** `success: false` is an answer like any other. */
  ignoreJudgeSuccess?: boolean
  /** The caller gets the whole envelope. */
  ignoreConvertData?: boolean
  /** Somebody has pressed for it: a missing login opens the login page from anywhere, and then it is sent once more. */
  focusLogin?: boolean
  /** A missing login opens nothing. */
  preventToLogin?: boolean
  /**
   * Milliseconds until the call counts as failed, 60,000 if absent; 0: never. A form with files never ends early.
   * Whatever costs money needs a long one: an order that took long must not be reported as failed.
   */
  timeout?: number
  /** The page that showed when it was sent, and whether that had only just begun to show. The hooks add it. */
  sentFrom?: {page?: string | undefined; isByItself: boolean}
  ctx?: unknown
  isGlobal?: boolean
}

export interface ResponseEnvelope {
  success?: boolean
  code?: string
  message?: string
  error?: string
  data?: unknown
  result?: unknown
  res?: unknown
}

/** One page of a list; `total` counts the rows of all pages. */
export interface PagedResult<Row> {
  data: Row[]
  total: number
}

/** What the hooks see of an answer. Without one (no network, time-out) there is no status. */
export interface ResponseInfo {
  status?: number
}

/** What the app does with every request and answer. It hands these over once, at start. */
export interface RequestHooks {
  beforeSend(url: string, options: RequestOptions): Promise<{url: string; options: RequestOptions}>
  onReceive(json: unknown, response: ResponseInfo, options: RequestOptions): void | Promise<void>
  convertData(json: unknown, response: ResponseInfo, options: RequestOptions): unknown
  onError(error: Error, response: ResponseInfo, options: RequestOptions): void | Promise<void>
  /** Answers whether somebody has signed in since, and the request is to be sent again. */
  onUnauthorized(
    error: Error,
    response: ResponseInfo,
    options: RequestOptions,
  ): boolean | void | Promise<boolean | void>
}

/** An endpoint, called by name. Without a payload it takes no argument. */
export type Endpoint<Answer, Payload = void> = (payload: Payload) => Promise<Answer>
