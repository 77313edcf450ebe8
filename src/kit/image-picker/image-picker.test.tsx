/*
 * Tests the file checks directly, then the whole way from a press on the grid to its handlers,
 * with `pictures.pick` replaced by prepared answers. `choose` draws an empty grid, presses the add
 * button and waits until the answer is handled. The tests share `onChange` and `onError`, whose
 * calls are cleared after each test.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {PlatformError} from '@/platform/error'
import {pictures} from '@/platform/pictures'
import {checkFileSize, checkFileTypes} from './check'
import {ImagePicker} from '.'
import type {GridFile, PickedFile} from '.'

// Sizes are rounded up to whole kilobytes: 5,242,880 bytes are exactly 5120 KB, and one byte more
// counts as 5121. An unknown size, NaN, fails because comparisons with it are false.
test.each([
  {bytes: 5_242_880, limit: 5, passes: true},
  {bytes: 5_242_881, limit: 5, passes: false},
  {bytes: NaN, limit: 5, passes: false},
])('a file of $bytes bytes is allowed at a limit of $limit MB: $passes', ({bytes, limit, passes}) => {
  expect(checkFileSize(bytes, limit)).toBe(passes)
})

// The extension `unknown` passes whatever the caller allows. Without any rules, photos and `mp4`
// are allowed.
test.each<[string, boolean, Parameters<typeof checkFileTypes>[1]?, Parameters<typeof checkFileTypes>[2]?]>([
  ['药盒.JPG', true],
  ['药盒.jpg', true, ['jpeg']],
  ['药盒.png', false, ['jpeg']],
  ['cache/6f.unknown', true, ['png']],
  ['a.mp4', true],
  ['a.mp4', false, undefined, 'photo'],
  ['合同.pdf', false],
])('%s is allowed: %s', (name, passes, ...rules) => expect(checkFileTypes(name, ...rules)).toBe(passes))

const photo = (fileName: string, fileSize: number) => ({
  uri: `file:///${fileName}`,
  fileName,
  type: 'image/jpeg',
  fileSize,
  width: 1,
  height: 1,
})

const onChange = jest.fn()
const onError = jest.fn()

/**
 * Answers only the next `pick`, with photos or with a failure. `Upload` calls `pictures.open`, so
 * this relies on that reaching `pick`. The single source in `sourceType` skips the question where
 * to take the picture from.
 */
async function choose(picked: ReturnType<typeof photo>[] | PlatformError) {
  const pick = jest.spyOn(pictures, 'pick')
  if (picked instanceof PlatformError) pick.mockRejectedValueOnce(picked)
  else pick.mockResolvedValueOnce(picked)
  render(
    <Portal.Host>
      <ImagePicker files={[]} limit={1} sourceType={['album']} {...{onChange, onError}} />
    </Portal.Host>,
  )
  fireEvent.press(screen.getByLabelText('添加图片'))
  // Lets the pending promises finish, so that the handlers have been called before a test looks at
  // them.
  await act(async () => {})
}

test('photos may be as large as the limit, which is told to the one who makes them smaller', async () => {
  await choose([photo('1.jpg', 1_000_000)])
  expect(pictures.pick).toHaveBeenCalledWith(expect.objectContaining({maxBytes: 1024 ** 2}))
  expect(onChange).toHaveBeenCalledWith([expect.objectContaining({uri: 'file:///1.jpg', name: '1.jpg'})])
})

// The limit is 1 MB, or 1024 KB. 1,100,000 bytes round up to 1075 KB, so the second photo is
// refused and takes the valid first one with it. Closing the album is no error and stays silent.
test.each([
  ['one file is too large', [photo('1.jpg', 9), photo('2.jpg', 1_100_000)], 'file size exceeds limit'],
  ['one file has another type', [photo('1.jpg', 9), photo('2.webp', 9)], 'file type does not match'],
  ['a file is not a picture', new PlatformError('failed', 'Could not decode'), 'file type does not match'],
  ['the album was closed', new PlatformError('cancelled'), undefined],
])('no file is accepted if %s', async (_, picked, message) => {
  await choose(picked)
  expect(onChange).not.toHaveBeenCalled()
  expect(onError.mock.calls.map(([error]) => error.message)).toEqual(message ? [message] : [])
})

test('with `upload`, onChange gets a function that sends the files', async () => {
  jest.spyOn(pictures, 'pick').mockResolvedValueOnce([photo('1.jpg', 9)])
  const upload = jest.fn(async (files: PickedFile[]) => files.map(({name}) => `//host/${name}`))
  render(<ImagePicker files={[]} sourceType={['album']} upload={upload} onChange={onChange} />)
  await act(async () => fireEvent.press(screen.getByLabelText('添加图片')))
  // Picking alone sends nothing. The upload starts when the owner calls the function, which also
  // returns the answer.
  expect(upload).not.toHaveBeenCalled()
  expect(await onChange.mock.calls[0][0]()).toEqual(['//host/1.jpg'])
})

test('the viewer keeps its picture when that is stored before an older one, and deletes no other', () => {
  const onRemove = jest.fn()
  const [failed, other] = ['1', '2'].map((name) => ({url: `file:///${name}.png`}))
  const draw = (files: GridFile[]) => (
    <Portal.Host>
      <ImagePicker files={files} onRemove={onRemove} />
    </Portal.Host>
  )
  render(
    draw([
      {...failed!, status: 'failed'},
      {...other!, status: 'uploading'},
    ]),
  )
  // This opens the second picture. After the new drawing it is the first, so the viewer has to
  // follow its key: an index kept from before would delete the failed picture.
  fireEvent.press(screen.getByLabelText('上传中'))
  screen.rerender(draw([other!, {...failed!, status: 'failed'}]))
  fireEvent.press(screen.getByTestId('image-view-operation'))
  expect(onRemove).toHaveBeenCalledWith([expect.objectContaining(failed)], 0)
})

test('after a refused permission, a dialog leads to the settings', async () => {
  // The button to the settings is offered only where native modules exist, and a refusal is
  // explained by the dialog instead of `onError`.
  await choose(new PlatformError('denied'))
  await waitFor(() => screen.getByText('前往设置'))
  expect(onError).not.toHaveBeenCalled()
})

test('a full grid has no button to add a picture, and onRemove gets the remaining ones', () => {
  const onRemove = jest.fn()
  // Twelve files exceed the default maximum of nine. Only nine are shown, so eight remain after
  // the one at index 2 is removed.
  const files = Array.from({length: 12}, (_, id) => ({url: `https://host/${id}.png`}))
  render(<ImagePicker files={files} onRemove={onRemove} />)
  expect(screen.queryByLabelText('添加图片')).toBeNull()
  fireEvent.press(screen.getAllByLabelText('删除图片')[2]!)
  expect(onRemove).toHaveBeenCalledWith(
    [0, 1, 3, 4, 5, 6, 7, 8].map((id) => files[id]),
    2,
  )
})

afterEach(() => jest.clearAllMocks())
