import type {Page} from '@playwright/test'

export const changeAnswers = (page: Page, change: (url: string, answer: string) => string) =>
  page.route(/\/api\//, async (route) => {
    try {
      // The server may end an idle connection just when it is used again.
      const response = await route.fetch({maxRetries: 2})
      await route.fulfill({response, body: change(response.url(), await response.text())})
    } catch {
      // The test may be over. If it isn't, the page keeps loading, which the test reports.
    }
  })
