/*
 * Checks what is read from identity numbers of 18 and 15 characters, and the rules about age and
 * guardians built on it. Wherever an age matters, `today` is passed in, so that the results don't
 * change as the years go by.
 */
import {getAge, getBirthday, getGender, isSameIdNumber, isUnderEighteen, lacksGuardian} from './identity-card'

/**
 * Born on 15 June 2008, so this person turns 18 on 2026-06-15.
 */
const born = '310101200806151234'

test.each([
  {id: born, today: '2026-01-01', age: '17', why: 'in the year of the birthday'},
  {id: born, today: '2026-06-14', age: '17', why: 'the day before the birthday'},
  {id: born, today: '2026-06-15', age: '18', why: 'on the birthday'},
  {id: '310101200802291234', today: '2026-02-27', age: '17', why: 'born on a leap day, before the end of February'},
  {id: '310101200802291234', today: '2026-03-01', age: '18', why: 'born on a leap day, after February'},
])('$why: $age', ({id, today, age}) => {
  expect(getAge(id, today)).toBe(age)
  // The cases expect only the ages 17 and 18, so comparing with "17" gives the expected answer.
  expect(isUnderEighteen(id, today)).toBe(age === '17')
})

/**
 * Born on 5 March 1988, and so an adult on the day used below.
 */
const grownUp = '310101198803051236'

// The child who is their own guardian is refused because that number, too, belongs to somebody
// under 18. The numbers themselves aren't compared.
test.each([
  {who: 'a child without a guardian', id: born, guardian: {}, lacks: true},
  {who: 'a child with only a name', id: born, guardian: {guardianName: '李建国'}, lacks: true},
  {
    who: 'a child who is their own',
    id: born,
    guardian: {guardianName: '李明', guardianCertificateNumber: born},
    lacks: true,
  },
  {
    who: 'a child with an adult',
    id: born,
    guardian: {guardianName: '李建国', guardianCertificateNumber: grownUp},
    lacks: false,
  },
  {who: 'an adult', id: grownUp, guardian: {}, lacks: false},
])('$who lacks a guardian: $lacks', ({id, guardian, lacks}) =>
  expect(lacksGuardian(id, guardian, '2026-06-14')).toBe(lacks),
)

test('spaces, a small x and the form of old cards make no difference between identity numbers', () => {
  expect(isSameIdNumber('310101 19900230 124x', '31010119900230124X')).toBe(true)
  expect(isSameIdNumber('310101199002301241', '31010119900230124X')).toBe(false)
  // Without the "19" and the check character, the long number is 310101 900230 124, just like the
  // short one.
  expect(isSameIdNumber('310101900230124', '31010119900230124X')).toBe(true) // The same person's number on an old card.
  // A number with "20" after the area is never shortened, so it keeps 18 characters and can't
  // equal one of 15.
  expect(isSameIdNumber('310101080615123', born)).toBe(false) // A number from 1908, not 2008.
})

// The number with 15 characters is well formed, but `getAge` reads only 18 or more. The last text
// is long enough, yet the characters in the place of the date form none.
test('an unreadable identity number gives no age', () => {
  for (const id of [undefined, '', '310101080615123', '一二三四五六七八九十一二三四五六七八'])
    expect(getAge(id)).toBeUndefined()
})

// 30 February stays as it is, because the birthday is cut out of the number and not checked
// against a calendar. The number from 1790 fails the pattern, so nothing is read from it.
test.each([
  ['310101199002301234', '男', '1990-02-30'],
  ['31010119900230124x', '女', '1990-02-30'],
  ['310101900215123', '男', '1990-02-15'],
  ['310101900215122', '女', '1990-02-15'],
  ['310101179002151234', undefined, undefined],
])('%s: %s, born %s', (id, gender, birthday) => {
  expect(getGender(id, '男', '女')).toBe(gender)
  expect(getBirthday(id)).toBe(birthday)
  expect(getBirthday(id, 'YYYY-MM')).toBe(birthday?.slice(0, 7))
})
