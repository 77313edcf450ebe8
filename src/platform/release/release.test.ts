/** @jest-environment jsdom */
import {release} from './index.web'

/**
 * Inside an existing body the parser drops the `<body>` tag, so the script still matches `body >
 * script`.
 */
const pageWith = (start: string, shared: string) =>
  `<body><script src="/${start}.js"></script><meta name="shared-script" content="/${shared}.js">`

// The second row compares "/start-1.js,/shared-1.js" with "/start-2.js,/shared-1.js". In the
// third, only the `meta` tag differs.
test.each([
  {start: 'start-1', shared: 'shared-1', isOutdated: false},
  {start: 'start-2', shared: 'shared-1', isOutdated: true},
  {start: 'start-1', shared: 'shared-2', isOutdated: true},
])('once the site has $start and $shared, the open page is outdated: $isOutdated', async ({isOutdated, ...newest}) => {
  document.body.innerHTML = pageWith('start-1', 'shared-1')
  globalThis.fetch = async () => ({text: async () => pageWith(newest.start, newest.shared)}) as Response
  await release.check()
  expect(release.isOutdated()).toBe(isOutdated)
})
