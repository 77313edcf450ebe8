import dayjs from 'dayjs'
import {storage} from '@/platform/storage'
import {readStoredJson} from '@/utils/stored-json'

/**
 * The personal information that the app uses. The account settings show how often each kind was used in the last seven
 * days.
 */
const KINDS = ['nickname', 'mobile', 'birthday', 'gender', 'useImage', 'usePosition'] as const
type PersonalInformation = (typeof KINDS)[number]

/** The number of uses on each day. `time` is the day's first moment. */
type PrivacyUsageCounter = {time: number; count: number}[]

const WEEK_MS = 7 * 24 * 60 * 60 * 1000
const startOfToday = () => dayjs().startOf('day').valueOf()

const read = async (kind: PersonalInformation) =>
  (await readStoredJson<PrivacyUsageCounter>(kind, [])).filter((day) => day?.time > startOfToday() - WEEK_MS)

async function count(kind: PersonalInformation) {
  const today = startOfToday()
  const days = await read(kind)
  const last = days.at(-1)
  if (last?.time === today) last.count++
  else days.push({time: today, count: 1})
  await storage.set(kind, JSON.stringify(days))
}

let counting = Promise.resolve()

/** Counts one use after the other, so that uses at the same moment all count. It never rejects. */
export const countUse = (kind: PersonalInformation) =>
  (counting = counting.then(() => count(kind)).catch(console.error))

export async function getWeeklyUses(name: string) {
  const kind = KINDS.find((one) => one === name)
  return kind ? (await read(kind)).reduce((sum, {count}) => sum + count, 0) : 0
}
