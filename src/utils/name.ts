/**
 * Writes a name as it is stored and compared with an identity card:
 *
 *     "阿依古丽 • 买买提" → "阿依古丽·买买提"
 *     "阿依古丽.买买提" → "阿依古丽·买买提"
 *     "王 明" → "王明"
 *     " John Smith " → "John Smith"
 */
export const toName = (typed: string | null | undefined) =>
  (typed ?? '')
    .replace(/[•・]/g, '·')
    .replace(/\s+/g, ' ')
    .replace(/ ?([·\p{Script=Han}]) ?/gu, '$1')
    .replace(/(\p{Script=Han})[.．。](?=\p{Script=Han})/gu, '$1·')
    .trim()
