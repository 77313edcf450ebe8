import type {ReactNode} from 'react'
import {NavigationRouteContext} from '@react-navigation/native'
import {renderHook} from '@testing-library/react-native'
import {useRouteParams} from './use-route-params'

declare module '@/services/navigation/types' {
  interface RouteParams {
    Sample: {id: number; isGift?: boolean; onPick?: () => void; barcode?: string; tab?: 'new' | 'used'}
    OtherSample: {page?: number | null; tradeId: number | string}
    MixedSample: {insurance: string | false}
  }
}

function open(params: object) {
  const route = {key: 'a', name: 'Sample', params}
  const wrapper = ({children}: {children: ReactNode}) => (
    <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
  )
  return renderHook(() => useRouteParams<'Sample'>({id: 'number', isGift: 'flag', onPick: 'object'}), {wrapper})
}

const onPick = () => {}

test.each([
  [
    {id: '5', isGift: 'false', barcode: '0069'},
    {id: 5, isGift: false, barcode: '0069'},
  ],
  [
    {id: '-121.47', isGift: 'true'},
    {id: -121.47, isGift: true},
  ],
  [
    {id: 5, isGift: false, onPick},
    {id: 5, isGift: false, onPick},
  ],
  [{id: '5x', isGift: 'yes', onPick: 'alert'}, {}],
  [{id: '', isGift: ''}, {}],
  [{id: '9007199254740993'}, {}],
])('%j is read as %j', (given, read) => expect(open(given).result.current).toEqual(read))

test('the parameters are the same record on every draw', () => {
  const {result, rerender} = open({id: '5'})
  const first = result.current
  rerender({})
  expect(result.current).toBe(first)
})

/** This function is never called. The compiler checks it. */
function _Declarations() {
  useRouteParams<'Sample' | 'OtherSample'>({id: 'number', isGift: 'flag', onPick: 'object', page: 'number'})
  // @ts-expect-error nothing is named
  useRouteParams<'Sample'>()
  // @ts-expect-error the flag is not named
  useRouteParams<'Sample'>({id: 'number', onPick: 'object'})
  // @ts-expect-error a number is no flag
  useRouteParams<'OtherSample'>({page: 'flag'})
  // @ts-expect-error what may be a text stays one
  useRouteParams<'OtherSample'>({page: 'number', tradeId: 'number'})
  // @ts-expect-error the second route's number is not named
  useRouteParams<'Sample' | 'OtherSample'>({id: 'number', isGift: 'flag', onPick: 'object'})
  // @ts-expect-error "false" could be either
  useRouteParams<'MixedSample'>({insurance: 'flag'})
}
