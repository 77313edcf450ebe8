/**
 * Keeps a simulated time with a map of timers, and puts the app's dates, timers, frames and
 * React's scheduler on top of it. Whatever the app postpones becomes a timer in that one map, and
 * each call of `runNext` moves the time to the earliest one and runs it, which may add more.
 * Errors from timers go to the `fail` callback, so they don't stop whoever drives the clock.
 * `installClock` replaces globals, so it has to run before any code that keeps a reference to the
 * old ones.
 */
interface Timer {
  at: number
  run: () => void
  everyMs?: number
}

/**
 * The app's clock. Time stands still while the app works, and `runNext` jumps to the next timer. So waiting takes no
 * time, and the results are the same on a slow machine.
 */
export class Clock {
  private readonly timers = new Map<number, Timer>()
  private ids = 0

  constructor(
    public now: number,
    private readonly fail: (error: unknown) => void,
  ) {}

  start(run: () => void, ms: unknown = 0, isRepeated = false) {
    // A delay that isn't a number counts as 0. A repeated timer waits at least 4 ms: with 0 it
    // would hold the time in place, and `runNext` would take it for a single one.
    const delay = Math.max(Number(ms) || 0, isRepeated ? 4 : 0)
    this.timers.set(++this.ids, {at: this.now + delay, run, ...(isRepeated && {everyMs: delay})})
    return this.ids
  }

  stop = (id: number) => void this.timers.delete(id)

  /** Runs a function after the current one has ended, as answers from a phone's other threads do. */
  later = (run: () => void) => void this.start(run)

  /**
   * The strict comparison leaves timers of the same time in the order of the map, so `later` keeps
   * the order of its calls.
   */
  private get next() {
    let next: [number, Timer] | undefined
    for (const entry of this.timers) if (!next || entry[1].at < next[1].at) next = entry
    return next
  }

  get nextAt() {
    return this.next?.[1].at ?? Infinity
  }

  /**
   * There must be a timer, which `nextAt` tells by being finite.
   */
  runNext() {
    const [id, timer] = this.next!
    this.now = Math.max(this.now, timer.at)
    this.timers.delete(id)
    // A repeated timer is set again before it runs, so that its own callback can stop it.
    if (timer.everyMs) this.timers.set(id, {...timer, at: this.now + timer.everyMs})
    try {
      timer.run()
    } catch (error) {
      this.fail(error)
    }
  }
}

const FRAME = 16

const PRIORITIES = {Immediate: 1, UserBlocking: 2, Normal: 3, Low: 4, Idle: 5}

export function installClock(global: any, clock: Clock) {
  const begun = clock.now
  const sinceStart = () => clock.now - begun
  const start =
    (isRepeated: boolean) =>
    (callback: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) =>
      clock.start(() => callback(...args), ms, isRepeated)

  // Only `new Date()` without arguments and `Date.now` use the clock. Dates made from arguments
  // work as usual.
  global.Date = new Proxy(Date, {
    construct: (target, args, made) => Reflect.construct(target, args.length ? args : [clock.now], made),
    get: (target, key) => (key === 'now' ? () => clock.now : Reflect.get(target, key)),
  })
  global.setTimeout = start(false)
  global.setInterval = start(true)
  global.requestAnimationFrame = (draw: (at: number) => void) => clock.start(() => draw(sinceStart()), FRAME)
  global.clearTimeout = global.clearInterval = global.cancelAnimationFrame = clock.stop

  let priority = PRIORITIES.Normal
  interface Task {
    work: ((isLate: boolean) => unknown) | null
  }
  // The work is taken out of the task first, so a finished task holds none and a cancelled one
  // does nothing. If the work returns a function, that is its remainder, and it gets a timer of
  // its own.
  const run = (task: Task, level: number) => {
    const {work} = task
    const before = priority
    task.work = null
    priority = level
    try {
      const rest = work?.(false)
      if (typeof rest !== 'function') return
      task.work = rest as Task['work']
      clock.later(() => run(task, level))
    } finally {
      priority = before
    }
  }
  global.nativeRuntimeScheduler = {
    ...Object.fromEntries(Object.entries(PRIORITIES).map(([name, level]) => [`unstable_${name}Priority`, level])),
    // The level doesn't change the order: all tasks are due at once and run as they were
    // scheduled. It only sets what the current priority is meanwhile.
    unstable_scheduleCallback(level: number, work: Task['work']) {
      const task = {work}
      clock.later(() => run(task, level))
      return task
    },
    unstable_cancelCallback: (task: Task) => void (task.work = null),
    // Time stands still during work, so there is no reason to interrupt it.
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: sinceStart,
    unstable_getCurrentPriorityLevel: () => priority,
  }
}
