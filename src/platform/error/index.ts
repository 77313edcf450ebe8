/** Why a facility of the phone gave nothing. Every facility maps its own errors to these four. */
export type Reason =
  | 'denied' // the person or the phone's settings forbid it
  | 'cancelled' // the person closed it
  | 'unavailable' // this phone or browser hasn't got it
  | 'failed'

export class PlatformError extends Error {
  constructor(
    readonly reason: Reason,
    message: string = reason,
    options?: ErrorOptions,
  ) {
    super(message, options)
    this.name = 'PlatformError'
  }
}

/** Waits for the work. Whatever it fails with comes out as a PlatformError. */
export async function withReason<Result>(work: Promise<Result>, reason: Reason = 'failed') {
  try {
    return await work
  } catch (error) {
    if (error instanceof PlatformError) throw error
    throw new PlatformError(reason, error instanceof Error ? error.message : undefined, {cause: error})
  }
}
