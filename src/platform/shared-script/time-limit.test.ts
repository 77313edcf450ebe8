/*
 * Runs a 50-second download against the 20-second limit on fake timers: the first call rejects,
 * yet the late arrival spares the second call a download.
 */
import {withTimeLimit} from './time-limit'

test('on a slow line, a file that came too late is not fetched again', async () => {
  jest.useFakeTimers()
  const fetchFile = jest.fn(() => new Promise<void>((resolve) => setTimeout(resolve, 50_000)))
  const load = withTimeLimit(fetchFile)
  await Promise.all([expect(load('/page.js')).rejects.toThrow('did not come'), jest.advanceTimersByTimeAsync(50_000)])

  void load('/page.js')
  expect(fetchFile).toHaveBeenCalledTimes(1)
})
