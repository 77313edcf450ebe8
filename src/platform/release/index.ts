import type {Release} from './types'

// A phone has all files of its release.
export const release: Release = {
  check: async () => {},
  isOutdated: () => false,
  update: () => false,
}
