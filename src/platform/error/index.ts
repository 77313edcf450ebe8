/**
 * Gives failures a common shape, with a reason that callers can test and the first error kept as
 * `cause`.
 */
export type Reason = 'denied' | 'cancelled' | 'unavailable' | 'failed'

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

export async function withReason<Result>(work: Promise<Result>, reason: Reason = 'failed') {
  try {
    return await work
  } catch (error) {
    // A reason given further in is more exact, so "denied" isn't overwritten by an outer "failed".
    if (error instanceof PlatformError) throw error
    // If something other than an `Error` was thrown, the reason itself becomes the message.
    throw new PlatformError(reason, error instanceof Error ? error.message : undefined, {cause: error})
  }
}
