import {ZONE} from '../time'

/** Writes the time at the shops, whatever this machine's time zone is: "2026-12-27 14:30:00". */
export const writeTime = (at: number) => new Date(at + ZONE).toISOString().slice(0, 19).replace('T', ' ')
