import dayjs from 'dayjs'
import {ID_CARD_REG} from '@/constants/patterns'

// The 18 characters of a mainland identity number: 6 for the area, 8 for the day of birth, 3 for the order of people
// born there on that day (odd for men), and a check character. Cards from before 1999 have 15 characters, without the
// century and the check character.

type IdNumber = string | null | undefined

/** "310101 19900230 123x" → "31010119900230123X" */
export const toIdNumber = (typed: IdNumber) => (typed ?? '').replace(/\s/g, '').toUpperCase()

/** "31010119900230123X" → "310101900230123", as on an old card. Only people born in the 20th century have had one. */
const toOldNumber = (idNumber: string) => idNumber.replace(/^(.{6})19(.{9}).$/, '$1$2')

/** Whether two numbers belong to the same person. Old records may have a small "x", or the number of an old card. */
export function isSameIdNumber(one: IdNumber, other: IdNumber) {
  const [a, b] = [toIdNumber(one), toIdNumber(other)]
  return a === b || (a.length !== b.length && toOldNumber(a) === toOldNumber(b))
}

const isIdNumber = (idNumber: IdNumber): idNumber is string => !!idNumber && ID_CARD_REG.test(idNumber)

const birthdayIn = (idNumber: string) =>
  [idNumber.slice(6, 10), idNumber.slice(10, 12), idNumber.slice(12, 14)].join('-')

/** Any `format` but the default gives only year and month, such as "1990-02". */
export function getBirthday(idNumber: IdNumber, format = 'YYYY-MM-DD') {
  if (!isIdNumber(idNumber)) return undefined
  const birthday = birthdayIn(idNumber.length === 15 ? `${idNumber.slice(0, 6)}19${idNumber.slice(6)}` : idNumber)
  return format === 'YYYY-MM-DD' ? birthday : birthday.slice(0, 7)
}

function completedYears(birthday: string | undefined, today: string | number | Date) {
  const born = dayjs(birthday ?? NaN)
  return born.isValid() ? dayjs(today).diff(born, 'year') : undefined
}

/** Completed years as a text, for any number of 18 characters, even an invalid one. */
export const getAge = (idNumber: IdNumber, today: string | number | Date = Date.now()) =>
  completedYears(idNumber && idNumber.length >= 18 ? birthdayIn(idNumber) : undefined, today)?.toString()

export function isUnderEighteen(idNumber: IdNumber, today: string | number | Date = Date.now()) {
  const age = completedYears(getBirthday(idNumber), today)
  return age === undefined ? undefined : age < 18
}

interface Guardian {
  guardianName?: string | null | undefined
  guardianCertificateNumber?: IdNumber
}

/** Whoever is under 18 gets prescription medicine only with a guardian, who is an adult and so is somebody else. */
export const lacksGuardian = (
  idNumber: IdNumber,
  {guardianName, guardianCertificateNumber}: Guardian,
  today?: string | number | Date,
) =>
  !!isUnderEighteen(idNumber, today) && !(guardianName && isUnderEighteen(guardianCertificateNumber, today) === false)

export function getGender<Male, Female>(idNumber: IdNumber, male: Male, female: Female) {
  if (!isIdNumber(idNumber)) return undefined
  return Number(idNumber.slice(0, 17).at(-1)) % 2 ? male : female
}
