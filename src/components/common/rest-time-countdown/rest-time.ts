/** For a countdown until that moment: whole seconds, and none too few, or its end would be asked about too early. */
export const restTimeUntil = (moment: number) => Math.ceil((moment - Date.now()) / 1000) * 1000
