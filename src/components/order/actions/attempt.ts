import type {Job} from './types'

/** Runs an operation. If it fails, the order is loaded again, because its state may have changed. */
export async function attempt(refreshData: Job['refreshData'], act: () => unknown) {
  try {
    await act()
  } catch (error) {
    await refreshData()
    throw error
  }
}
