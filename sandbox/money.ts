/** Records and rules count in whole fen, so that sums come out even. Only views and requests speak of yuan. */
export type Fen = number

export const toFen = (yuan: number): Fen => Math.round(yuan * 100)

export const toYuan = (amount: Fen) => amount / 100

export const percentOf = (amount: Fen, percent: number): Fen => Math.round((amount * percent) / 100)
