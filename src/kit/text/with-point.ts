/** "1,5" → "1.5". Chinese keyboards have "。" in place of the point, and those of many countries a comma. */
export const withPoint = (number: string) => number.replace(/[,，。]/g, '.')
