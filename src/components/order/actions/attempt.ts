import type {Job} from './types'

/** After a failure the order may stand otherwise than the page says. */
export async function attempt(refreshData: Job['refreshData'], act: () => unknown) {
  try {
    await act()
  } catch (error) {
    await refreshData()
    throw error
  }
}
