/*
 * Checks which staff entries a user gets for each combination of staff fields. The entries are
 * recognised by their icon names, so renaming an icon in the list breaks these cases although the
 * behaviour is the same.
 */
import {staffServices} from './entries'

const certification = 'yuangongrenzheng'
const mall = 'neigoushangcheng'
const stores = 'orders'
const customers = 'daikexiadan'
const share = 'money'

// An empty `staff` stands for a status that isn't known yet: sharing is offered, while the mall
// and the customer orders need an explicit `true`.
test.each([
  {who: 'has no staff status yet', staff: {}, finds: [certification, stores, share]},
  {
    who: 'works for nobody',
    staff: {merchantInternal: false, employeeInternal: 'NOT_FOUND'},
    finds: [certification, stores],
  },
  {
    who: 'works for a merchant',
    staff: {merchantInternal: true, employeeInternal: 'ENABLED', isGeneralEmployee: false},
    finds: [certification, mall, stores, customers, share],
  },
  {
    who: 'is general staff',
    staff: {merchantInternal: true, employeeInternal: 'ENABLED', isGeneralEmployee: true},
    finds: [certification, mall, stores, share],
  },
  {
    who: 'is barred from the staff mall',
    staff: {merchantInternal: true, employeeInternal: 'DISABLED', isGeneralEmployee: false},
    finds: [certification, stores, customers, share],
  },
])('a user who $who sees the entries $finds', ({staff, finds}) => {
  // `toEqual` compares the arrays in order, so this also fixes the sequence of the entries.
  expect(staffServices(staff).map(({icon}) => icon)).toEqual(finds)
})
