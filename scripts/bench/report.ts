export interface Measured {
  app: number
  /** The same figure of a bare page, where there is such a thing. */
  yardstick?: number
  /** Where there were rounds, the geometric mean of their ratios. */
  ratio?: number
  /** Half of the rounds' ratios lie between these. A budget between them may hold in one run and not in the next. */
  spread?: [number, number]
}

interface Budget {
  text: string
  holds: (measured: Measured) => boolean
}

const ratioOf = ({app, yardstick = NaN, ratio = app / yardstick}: Measured) => ratio

export const atMost = (most: number, aim?: number): Budget => ({
  text: `at most ${most}${aim ? `, aim ${aim}` : ''}`,
  holds: ({app}) => app <= most,
})

export const atMostTimes = (most: number): Budget => ({
  text: `at most ${most} × the yardstick`,
  holds: (measured) => ratioOf(measured) <= most,
})

export const atMostLater = (ms: number): Budget => ({
  text: `at most ${ms} ms after the yardstick`,
  holds: ({app, yardstick = 0}) => app - yardstick <= ms,
})

export const atLeastTimes = (least: number): Budget => ({
  text: `at least ${least} × the yardstick`,
  holds: (measured) => ratioOf(measured) >= least,
})

const reported: {figure: string; holds: boolean}[] = []

/** Prints a line of JSON. */
export function report(figure: string, unit: string, measured: Measured, budget: Budget) {
  const {app, yardstick} = measured
  const beside = yardstick ? {yardstick: Math.round(yardstick), ratio: +ratioOf(measured).toFixed(2)} : {}
  const spread = measured.spread?.map((ratio) => ratio.toFixed(2)).join(' to ')
  const line = {
    figure,
    unit,
    app: Math.round(app),
    ...beside,
    spread,
    budget: budget.text,
    holds: budget.holds(measured),
  }
  reported.push(line)
  console.log(JSON.stringify(line))
}

export function sumUp() {
  const missed = reported.filter(({holds}) => !holds)
  console.log(`\n${reported.length - missed.length} of ${reported.length} budgets hold.`)
  for (const {figure} of missed) console.log(`✗ ${figure}`)
}
