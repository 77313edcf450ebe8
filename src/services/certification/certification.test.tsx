/*
 * Checks for which medicines `checkUserCertification` asks for the user's default identity,
 * whether it then allows the purchase, and which form its dialog opens if not.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {getApiBasicUserCertificationDefault} from '@/api/basic/certification'
import {Portal} from '@/kit/portal'
import {NavigationService} from '@/services/navigation'
import {checkUserCertification} from '.'

jest.mock('@/api/basic/certification')

test.each([
  {medicineType: '2', mayBuy: true},
  {medicineType: '4', person: {id: 1, realVerified: '1'}, mayBuy: true},
  {medicineType: '4', person: {id: 7, realVerified: '0'}, mayBuy: false, form: {id: 7, isBuyer: true}},
  {medicineType: '5', person: null, mayBuy: false, form: {isBuyer: true}},
])(
  'with the identity $person, a medicine of type $medicineType may be bought: $mayBuy',
  async ({medicineType, person, mayBuy, form}) => {
    const ask = jest.mocked(getApiBasicUserCertificationDefault).mockReset().mockResolvedValue(person!)
    const navigate = jest.spyOn(NavigationService, 'navigate').mockReset()
    render(<Portal.Host />)
    await act(async () => expect(await checkUserCertification(medicineType)).toBe(mayBuy))
    // A row without `person` expects no request at all, whereas `null` stands for a request that
    // finds no identity.
    expect(ask).toHaveBeenCalledTimes(person === undefined ? 0 : 1)
    if (mayBuy) return expect(screen.queryByText('用户实名认证要求')).toBeNull()
    // The form gets the id of an identity that exists but isn't verified, such as 7, and no id if
    // there is none.
    fireEvent.press(screen.getByText('去实名'))
    expect(navigate.mock.lastCall).toEqual(['CreateCertification', form])
  },
)
