import {readQuery} from '@/utils/url'

/**
 * What a link such as "pkzr://open/Balance?tradeId=5" hands to its page, all in one text. One that can't be read counts as
 * missing.
 */
export function readSchemeQuery(schemeQuery = ''): Record<string, string | undefined> {
  try {
    return readQuery(decodeURIComponent(schemeQuery))
  } catch {
    return {}
  }
}
