/*
 * Checks how endpoints are declared and called, with `request` mocked so that nothing reaches a
 * network. Each runtime test compares the address and options that reach the mock.
 */
import {get, path, post, remove} from './endpoint'
import {request} from './request'

jest.mock('./request')
// Without this, calls recorded by one test would still count in the next.
beforeEach(() => jest.clearAllMocks())

test('an endpoint sends its request when it is called, and the caller’s options win over its own', () => {
  const getRows = post<string[], {page: number}>('/api/rows', {payloadIn: 'query', quiet: true})
  expect(request).not.toHaveBeenCalled()
  void getRows({page: 2}, {quiet: false, timeout: 5})
  expect(request).toHaveBeenCalledWith('/api/rows', {
    method: 'POST',
    payload: {page: 2},
    payloadIn: 'query',
    quiet: false,
    timeout: 5,
  })
})

test('a value in a path cannot lead to another endpoint, nor can a missing one', () => {
  const deleteAddress = (id: string) => remove(path`/api/address/delete/${id}?isDefault=${false}`)
  // The slashes, "?" and "&" must arrive encoded, so the whole text stays one segment of the path.
  void deleteAddress('7/../../pay?all=1&b')
  const address = '/api/address/delete/7%2F..%2F..%2Fpay%3Fall%3D1%26b?isDefault=false'
  expect(request).toHaveBeenLastCalledWith(address, {method: 'DELETE'})
  // Encoding leaves ".." unchanged, so `path` has to refuse it by itself.
  for (const id of ['..', '', null, undefined]) {
    void deleteAddress(id as string)
    expect(request).toHaveBeenLastCalledWith('', {method: 'DELETE'})
  }
})

test('types: a payload is needed exactly where one was declared', () => {
  const getUser = get<{id: number}>('/api/user')
  const getOrder = get<object, {id: number}>('/api/order')
  void getUser()
  // @ts-expect-error
  void getUser({id: 1})
  // @ts-expect-error
  void getOrder()
})
