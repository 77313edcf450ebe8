/*
 * Defines the entries of the two service grids as data: an icon, a label and what a press does.
 * The health entries are a fixed list, while the staff entries are computed from the employee's
 * fields on each call. The grid that draws them passes the user's card state to `open`, and most
 * entries ignore it and just navigate.
 */
import type {EmployeeInfo} from '@/api/employee'
import type {IconType} from '@/components/common/icon'
import type {RouteName} from '@/constants/routes'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {openDistribution} from '@/services/distribution'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

export interface Entry {
  icon: IconType
  label: MessageId
  /**
   * Gets the card state at the time of the press, so the lists themselves don't depend on the
   * user.
   */
  open: (user: {hasCard: boolean}) => void
}

/**
 * Returns a handler instead of navigating at once, so it can be called while the lists are being
 * built.
 */
const to = (name: RouteName, params?: object) => () => NavigationService.navigate(name, params)

export const openPartner = (thirdId: number) =>
  NavigationService.navigate('IntegrateThirdHome', {thirdId, from: 'UserCenter'})

/**
 * The grid compares labels with this constant to find the cell that carries the number of demands,
 * so the entry below must use it too.
 */
export const DEMANDS = 'prescription.list.title'

export const healthServices: Entry[] = [
  {icon: 'lanmuyizhan', label: 'integrateThird.postStation.title', open: () => openPartner(6)},
  {
    icon: 'jifenshangcheng',
    label: 'user.home.planet.pointMall',
    // The text is translated inside the handler, at the press, not when the module loads.
    open: () => Toast.info(t('user.home.underMaintenance')),
  },
  {
    icon: 'jiankangdangan',
    label: 'user.home.service.healthRecord',
    // `hasCard` is also true while the answer is unknown or has failed, so the toast appears only
    // for users who surely have no card.
    open: ({hasCard}) => (hasCard ? openPartner(4) : Toast.info(t('user.home.cardNeeded'))),
  },
  {icon: 'xuqiudengji', label: 'user.home.service.needs', open: to('NeedRegister')},
  {icon: 'chufangxuqiudan', label: DEMANDS, open: to('PrescriptionList')},
  {icon: 'patient', label: 'user.home.service.patients', open: to('PatientList')},
  {icon: 'doctor', label: 'item.share.contactPharmacist', open: to('NearbyStore', {shopLabel: 'PHARMACIST'})},
  {icon: 'consumption', label: 'trade.consumption.list', open: to('ConsumptionList')},
]

/** The services for staff. Sharing is hidden only if the backend has said that the user isn't staff. */
export function staffServices(staff: Partial<EmployeeInfo>): Entry[] {
  // Any of these can be undefined. The checks below differ on purpose in how they treat that: `===
  // true` hides an entry until the fact is known, `!==` shows it until it is ruled out.
  const {merchantInternal, employeeInternal, isGeneralEmployee, merchantId} = staff
  const entries: (Entry | false)[] = [
    {icon: 'yuangongrenzheng', label: 'employee.certification', open: to('employeeCertification')},
    merchantInternal === true &&
      employeeInternal === 'ENABLED' && {
        icon: 'neigoushangcheng',
        label: 'user.home.service.staffMall',
        open: to('InternalPurchase', {isGeneralEmployee, merchantId}),
      },
    {icon: 'orders', label: 'user.home.service.stores', open: to('OrderSwitchShop')},
    merchantInternal === true &&
      isGeneralEmployee !== true && {
        icon: 'daikexiadan',
        label: 'user.home.service.customerOrder',
        open: to('ReleaseCustomerOrder'),
      },
    employeeInternal !== 'NOT_FOUND' && {
      icon: 'money',
      label: 'distribution.share.shareAndMakeMoney',
      open: () => openDistribution(),
    },
  ]
  // Conditions that weren't met left `false` in the array. Removing those keeps the others in
  // their written order.
  return entries.filter((entry) => entry !== false)
}
