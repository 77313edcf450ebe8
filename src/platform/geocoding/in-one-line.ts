/** Joins the parts of an address, with blanks between Latin words and numbers, and none between Chinese ones. */
export const inOneLine = (...parts: (string | null | undefined)[]) =>
  parts.reduce<string>((line, part) => {
    const next = part ?? ''
    return line + (/[!-~]$/.test(line) && /^[!-~]/.test(next) ? ' ' : '') + next
  }, '')

/** The names of an area, from the province down. A city such as Shanghai is also its own province, but stands once. */
export const areaNames = (...names: (string | null | undefined)[]) => [...new Set(names)].filter((name) => !!name)
