/** Why a facility of the phone has failed. Each facility translates its own errors into these four reasons. */
export type Reason =
  | 'denied' // The person or the phone's settings forbid it.
  | 'cancelled' // The person has closed it.
  | 'unavailable' // This phone or browser doesn't have it.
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

/** Turns any error of the work into a PlatformError. */
export async function withReason<Result>(work: Promise<Result>, reason: Reason = 'failed') {
  try {
    return await work
  } catch (error) {
    if (error instanceof PlatformError) throw error
    throw new PlatformError(reason, error instanceof Error ? error.message : undefined, {cause: error})
  }
}
