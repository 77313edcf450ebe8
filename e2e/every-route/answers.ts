import type {Page} from '@playwright/test'

/** The app gets other answers than the backend has sent. */
export const changeAnswers = (page: Page, change: (answer: string, url: string) => string, from = /\/api\//) =>
  page.route(from, async (route) => {
    try {
      const response = await route.fetch({maxRetries: 2}) // the server ends idle connections
      await route.fulfill({response, body: change(await response.text(), response.url())})
    } catch {
      // The journey may be over. If it isn't, the page loads for ever, which the journey reports.
    }
  })
