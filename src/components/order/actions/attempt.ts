import {isUnanswered} from '@/api/request'
import type {Job} from './types'

/** After a failure the order may stand otherwise than the page says. If only the answer got lost, a list keeps its place. */
export async function attempt({source, refreshData}: Pick<Job, 'source' | 'refreshData'>, act: () => unknown) {
  try {
    await act()
  } catch (error) {
    if (source !== 'manage' || !isUnanswered(error)) await refreshData()
    throw error
  }
}
