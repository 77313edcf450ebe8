/** Joins an address: Latin words and numbers have blanks between them, Chinese ones don't. */
export const inOneLine = (...parts: (string | null | undefined)[]) =>
  parts.reduce<string>((line, part) => {
    const next = part ?? ''
    return line + (/[!-~]$/.test(line) && /^[!-~]/.test(next) ? ' ' : '') + next
  }, '')
