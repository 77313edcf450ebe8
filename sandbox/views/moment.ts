import {ZONE} from '../time'

/** By the shops' clock, whatever this machine's says: "2026-12-27 14:30:00". */
export const writeTime = (at: number) => new Date(at + ZONE).toISOString().slice(0, 19).replace('T', ' ')
