/** "350m" or "1.2km", in every language. A missing distance, which some records write as 0, gives "". */
export function formatDistance(kilometres: number | string | null | undefined) {
  const metres = Math.round(Number(kilometres) * 1000)
  if (!metres) return ''
  return metres < 1000 ? `${metres}m` : `${Math.round(metres / 100) / 10}km`
}
