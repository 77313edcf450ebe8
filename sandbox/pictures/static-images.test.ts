/** @jest-environment node */
import * as pictures from '@/constants/pictures'
import {createSandbox} from '..'

// A picture constant without a drawing fails here, since a 404 has another content type.
test.each(Object.entries(pictures))('the sandbox has a picture for %s', async (_, address) => {
  const answer = await createSandbox().request(new URL(address).pathname)
  expect(answer.headers.get('content-type')).toBe('image/svg+xml')
})
