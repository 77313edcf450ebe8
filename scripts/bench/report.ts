export interface Measured {
  app: number
  yardstick?: number
  /** The geometric mean of the rounds' ratios. */
  ratio?: number
  /**
   * The middle half of the rounds' ratios lies between these two. A budget within this range may hold in one run and
   * fail in the next.
   */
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

const reported: {figure: string; holds: boolean}[] = []

/** If the measurement fails, its budget counts as missed, and the others are still measured. */
export async function report(figure: string, unit: string, measurement: Measured | Promise<Measured>, budget: Budget) {
  try {
    print(figure, unit, await measurement, budget)
  } catch (error) {
    reported.push({figure, holds: false})
    console.log(`${figure}: ${error}`)
  }
}

function print(figure: string, unit: string, measured: Measured, budget: Budget) {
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
