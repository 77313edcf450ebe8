/*
 * Checks the plain functions between saved records and the form, without rendering a page. Two
 * invented identity numbers tell the same patient from somebody else, and one record of a last
 * purchase feeds most tables. Suggestions are tested first, then the answers recalled from the
 * purchase and the saved patients, and last the way back to the record that is sent. The shared
 * constants are spread into new objects, so the cases don't influence each other.
 */
import type {Patient as SavedPatient} from '@/api/basic/patient'
import type {PatientRecord} from '@/api/item/purchase'
import {readIdNumber, recallAnswers, suggestPatient, toPatientRecord} from './patient'

/**
 * The digits 7 to 14 are the birthday, and the 17th tells the sex: 4 is even and gives "2" here,
 * while the 3 in the next number is odd and gives "1".
 */
const mum = '310101195803121248'
const dad = '310101195607081232'

/**
 * The answers come as a number, a numeric text and a word, because `recallAnswers` has to read all
 * three.
 */
const last: PatientRecord = {
  name: '周母',
  id_no: mum,
  mobile: '19900001111',
  gender: 2,
  birthday: '1958-03-12',
  liver_function: 1,
  renal_function: '0',
  special: '无',
  allergy: '青霉素,花粉',
  diseases_codes: ['SG101'],
}
/**
 * What `last` becomes: 1 stays 1, "0" and "无" become 0, and the text is split at its comma.
 */
const answers = {liver_function: 1, renal_function: 0, special: 0, allergy: ['青霉素', '花粉']}
const father = {id: 1, name: '周父', certificateNumber: dad, isDefault: true}

// In the first case both people are known, so it shows that the default person wins over the last
// patient.
test.each([
  {why: 'the user’s default person', people: [father], last, name: '周父', id_no: dad, born: 1956, gender: ['1']},
  {
    why: 'the last patient if there is no default person',
    people: [],
    last,
    name: '周母',
    id_no: mum,
    born: 1958,
    gender: ['2'],
  },
  {
    why: 'the last patient, whose number is in `certificateNumber`',
    people: [],
    last: {...last, id_no: undefined, certificateNumber: mum},
    name: '周母',
    id_no: mum,
    born: 1958,
    gender: ['2'],
  },
  {
    why: 'nobody if nobody is known',
    people: [],
    last: null,
    name: undefined,
    id_no: undefined,
    born: undefined,
    gender: undefined,
  },
])('the form starts with $why', ({why: _, people, last: record, born, ...person}) => {
  const {birthday, ...suggestion} = suggestPatient(people, record)
  expect(suggestion).toMatchObject(person)
  expect(birthday?.getFullYear()).toBe(born)
})

// `patients` is null here and not undefined: the saved patients count as answered, so a 0 may be
// recalled. With undefined, the zeros of `answers` would be left out. `toEqual` ignores the fields
// that are undefined.
test.each([
  {why: 'the same patient', number: mum, record: last, recalled: answers},
  {why: 'somebody else', number: dad, record: last, recalled: {}},
  {why: 'a record that names nobody', number: dad, record: {...last, id_no: undefined}, recalled: answers},
  {why: 'an answer that is a choice', number: mum, record: {special: '备孕期'}, recalled: {special: 1}},
  {why: 'an answer that is missing', number: mum, record: {special: null, liver_function: ''}, recalled: {}},
])('the answers of the last purchase are recalled for $why', ({number, record, recalled}) =>
  expect(recallAnswers(number, {last: record, patients: null})).toEqual(recalled),
)

const healthy = {liver_function: '0', renal_function: '0', special: '无', allergy: '无', pre_medical: '无'}

test.each([
  {
    why: 'a new allergy comes after the known ones',
    saved: {allergy: '海鲜,花粉'},
    recalled: {allergy: ['青霉素', '花粉', '海鲜']},
  },
  {why: 'an organ doesn’t work any more', saved: {renal_function: '1'}, recalled: {renal_function: 1}},
  {why: 'somebody is pregnant now', saved: {special: '妊娠期'}, recalled: {special: 1}},
  {why: '“none” and “normal” answer nothing', saved: {}, recalled: {}},
])('the saved patient adds to the answers of the last purchase: $why', ({saved, recalled}) => {
  // The other patient's dust allergy must not turn up in the result, which proves that the lookup
  // goes by number.
  const patients = [
    {certificateNumber: dad, allergy: '螨尘'},
    {certificateNumber: mum, ...healthy, ...saved},
  ] as SavedPatient[]
  expect(recallAnswers(mum, {last, patients})).toEqual({...answers, ...recalled})
})

// A valid number outweighs the saved 2. A masked one yields no birthday, so `readIdNumber` returns
// nothing and the saved 2 stays.
test.each([
  {why: 'the number was corrected', certificateNumber: dad, gender: ['1']},
  {why: 'the number is masked', certificateNumber: '310101********1232', gender: ['2']},
])('whose record says 2 is shown as $gender if $why', ({certificateNumber, gender}) =>
  expect(suggestPatient([{...father, certificateNumber, gender: 2}], null)).toMatchObject({gender}),
)

test('sex and birthday are read from a valid identity number', () => {
  // Months count from 0 in `Date`, so 2 is March.
  expect(readIdNumber(mum)).toEqual({gender: ['2'], birthday: new Date(1958, 2, 12)})
  expect(readIdNumber('310101')).toEqual({})
})

test('the doctor gets numbers and joined texts', () => {
  const diseases = [
    {code: 'SG105', name: '痛风'},
    {code: 'SG102', name: '2型糖尿病'},
  ]
  const patient = {
    name: '周母',
    gender: ['2'],
    birthday: new Date(1990, 4, 5),
    liver_function: 0,
    allergy: ['青霉素', '花粉'],
  }
  expect(toPatientRecord({...patient, diseases})).toMatchObject({
    name: '周母',
    gender: 2,
    birthday: '1990-05-05',
    liver_function: 0,
    allergy: '青霉素,花粉',
    diseases_codes: ['SG105', 'SG102'],
    diseases_names: ['痛风', '2型糖尿病'],
  })
})
