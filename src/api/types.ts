import type {MessageId} from '@/locales/zh-cn'
import type {Records} from './changes'

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

export type Placement = 'body' | 'query' | 'header' | 'formData'

export interface RequestOptions {
  method?: Method
  /** The argument of the endpoint. `payloadIn` says where its fields travel. */
  payload?: unknown
  payloadIn?: Placement | {[Place in 'body' | 'query' | 'header']?: readonly string[]}
  /** Sent if there is no payload: in the query of a GET, and as the JSON body of any other request. */
  data?: object
  body?: unknown
  headers?: Record<string, string>
  /** A failure shows no toast and no maintenance page. */
  quiet?: boolean
  /**
   * The page tells why the request has failed: in place of the missing content, or with `useTellFailure`. `useAnswer`
   * and `usePagination` send this. A function that catches the failure can send `false`, which shows a toast.
   */
  failsOnPage?: boolean
  /** Names the record that the request is about. A toast that tells of a failure ends with this name. */
  about?: string | undefined
  /** The request changes these records. */
  changes?: Records
  /** The request reads these records, so it waits until all changes to them have been answered. */
  reads?: Records | undefined
  cache?: 'default'
  ignoreMerchantId?: boolean
  /** An answer with `success: false` does not count as a failure. */
  ignoreJudgeSuccess?: boolean
  /**
   * Some endpoints refuse within a successful answer: by false, 0 or a record such as `{operationFlag: false}` or
   * `{error: 'Wrong letters'}`. With this message, that counts as a failure. An answer without data means that the
   * request was done, unless `needsData` is set.
   */
  refusal?: MessageId
  /**
   * The answer must hold data, or a record in which the named field is true. Any other answer counts like the status 500:
   * the request may have been done, or not.
   */
  needsData?: boolean | 'operationFlag' | 'success'
  /** The caller gets the whole envelope, not only its data. */
  ignoreConvertData?: boolean
  /**
   * If the login is missing, the login page opens, and afterwards the request is sent again. Requests that `useSendOnce`
   * sends after a press do the same, except on a few pages that guests go on using.
   */
  focusLogin?: boolean
  /** A missing login does not open the login page. */
  preventToLogin?: boolean
  /**
   * Milliseconds until the request fails. The default is 60,000. For a form with files, the time begins anew whenever a
   * part has gone out. Requests that cost money need a long one, because an order that took long must not be reported as
   * failed.
   */
  timeout?: number
  /** Cancels the request. It then fails without a message. */
  signal?: AbortSignal | undefined
  /** The key of the page in front when the request was sent. The hooks add this. */
  sentFrom?: string | undefined
  /**
   * The page and the shopping mode to which the request belongs, if they aren't those in front when it is sent. The
   * hooks read this.
   */
  situation?: object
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

/**
 * The id of one kind of record: the compiler refuses an `Id<'order'>` where an `Id<'parcel'>` is wanted. A plain number,
 * as it comes from a link, is accepted as any of them.
 */
export type Id<Kind extends string> = number & {readonly of?: Kind}

/** One page of a list. `total` counts the rows of all pages. */
export interface PagedResult<Row> {
  data: Row[]
  total: number
}

/** Without a network or after a time-out, there is no status. */
export interface ResponseInfo {
  status?: number
}

/** Functions that see every request and every answer. The app sets them once, at its start. */
export interface RequestHooks {
  beforeSend(url: string, options: RequestOptions): Promise<{url: string; options: RequestOptions}>
  onReceive(json: unknown, response: ResponseInfo, options: RequestOptions): void | Promise<void>
  convertData(json: unknown, response: ResponseInfo, options: RequestOptions): unknown
  onError(error: Error, response: ResponseInfo, options: RequestOptions): void | Promise<void>
  /** Answers true if the user has signed in, so that the request is sent again. */
  onUnauthorized(
    error: Error,
    response: ResponseInfo,
    options: RequestOptions,
  ): boolean | void | Promise<boolean | void>
}

export type Endpoint<Answer, Payload = void> = (payload: Payload) => Promise<Answer>
