/*
 * Drives a `PictureField` inside a small form, from the press on the add button to the addresses
 * that the form receives. The picker and `fetch` are mocked, while the upload queue and the
 * request code between them are real. Answers are queued in `send` before `choose` is called, and
 * they are used up in the order of the pictures, because uploads run one at a time. The outcome is
 * read from `stored` and from the last call of `onPending`.
 */
import {useState} from 'react'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {initRequestConfig} from '@/api/request'
import {Portal} from '@/kit/portal'
import {Toast} from '@/kit/toast'
import {pictures} from '@/platform/pictures'
import {PictureField} from '.'

const send = jest.fn()
const onPending = jest.fn()
/**
 * The last list that the field passed to `onChange`. It stays empty as long as no upload has
 * succeeded.
 */
let stored: string[]

function Form() {
  const [addresses, setAddresses] = useState<string[]>([])
  const change = (next: string[]) => {
    stored = next
    setAddresses(next)
  }
  return <PictureField sourceType={['album']} value={addresses} onChange={change} onPending={onPending} />
}

beforeEach(() => {
  stored = []
  global.fetch = send
  // `convertData` hands the JSON on unchanged, so the bodies given to `answer` are what
  // `uploadPictures` searches for addresses.
  initRequestConfig({
    beforeSend: async (url, options) => ({url, options}),
    onReceive() {},
    convertData: (json) => json,
    onError() {},
    onUnauthorized() {},
  })
  render(
    <Portal.Host>
      <Form />
    </Portal.Host>,
  )
})

function choose(...names: string[]) {
  const size = {fileSize: 9, width: 1, height: 1}
  const picked = names.map((name) => ({uri: `file:///${name}`, fileName: name, type: 'image/png', ...size}))
  jest.spyOn(pictures, 'pick').mockResolvedValueOnce(picked)
  fireEvent.press(screen.getByLabelText('添加图片'))
}

const answer = (body: object) => Response.json(body)
/**
 * The `queryAll` form gives an empty list instead of throwing, so the number of failed pictures
 * can be compared directly.
 */
const failed = () => screen.queryAllByLabelText('重新上传')

test('if the network fails, stored pictures stay and the others can be retried', async () => {
  send
    .mockResolvedValueOnce(answer({x: '//host/1.png'}))
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce(answer({x: '//host/3.png'}))
  choose('1.png', '2.png', '3.png')
  await waitFor(() => expect(stored).toEqual(['//host/1.png', '//host/3.png']))
  expect(failed()).toHaveLength(1)
  // The failed picture is still in the waiting list, so the form counts as pending until it is
  // retried or removed.
  await waitFor(() => expect(onPending).toHaveBeenLastCalledWith(true))

  send.mockResolvedValueOnce(answer({x: '//host/2.png'}))
  fireEvent.press(failed()[0]!)
  // A retried picture is appended when it arrives, so 2 comes after 3 and doesn't return to its
  // old place.
  await waitFor(() => expect(stored).toEqual(['//host/1.png', '//host/3.png', '//host/2.png']))
  await waitFor(() => expect(onPending).toHaveBeenLastCalledWith(false))
})

test.each([
  ['a text that holds JSON', new Response('{"x":"//host/1.png"}', {headers: {'Content-Type': 'text/plain'}})],
  ['a text within JSON', Response.json('{"x":"//host/1.png"}')],
])('a picture is stored if the backend answers %s', async (_, response) => {
  send.mockResolvedValueOnce(response)
  choose('1.png')
  await waitFor(() => expect(stored).toEqual(['//host/1.png']))
})

test('a form learns that chosen pictures are still being prepared', async () => {
  // The promise below runs its callback at once, so `makeReady` is already the real `resolve`
  // before the button is pressed.
  let makeReady = (_: []) => {}
  jest.spyOn(pictures, 'pick').mockReturnValueOnce(new Promise((resolve) => (makeReady = resolve)))
  fireEvent.press(screen.getByLabelText('添加图片'))
  await waitFor(() => expect(onPending).toHaveBeenLastCalledWith(true))
  // No picture is handed over, so nothing is left to wait for. `act` lets the resulting renders
  // finish, since the next check doesn't wait.
  await act(async () => makeReady([]))
  expect(onPending).toHaveBeenLastCalledWith(false)
})

test('an upload that the backend refuses adds no picture to the form', async () => {
  const tell = jest.spyOn(Toast, 'fail').mockReturnValue(() => {})
  // None of these values looks like an address, so there are 0 addresses for 1 file and
  // `uploadPictures` throws.
  send.mockResolvedValueOnce(answer({success: false, code: 'file.refused', message: '文件不合规'}))
  choose('1.png')
  await waitFor(() => expect(failed()).toHaveLength(1))
  expect(stored).toEqual([])
  expect(tell).toHaveBeenCalledWith('上传失败')
})

test('a picture that is removed during its upload is not stored, and does not block the next one', async () => {
  let arrive = (_: object) => {}
  send.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)))
  choose('1.png')
  // The request must have started. A picture removed earlier is skipped without a request, and
  // would leave its mocked answer to the next one.
  await waitFor(() => expect(send).toHaveBeenCalled())
  fireEvent.press(await screen.findByLabelText('删除图片'))
  send.mockResolvedValueOnce(answer({x: '//host/2.png'}))
  choose('2.png')
  await waitFor(() => expect(stored).toEqual(['//host/2.png']))
  // The mocked `fetch` ignores the abort signal, so the first answer can still arrive late. It
  // must not change the list.
  await act(async () => arrive(answer({x: '//host/1.png'})))
  expect(stored).toEqual(['//host/2.png'])
})
