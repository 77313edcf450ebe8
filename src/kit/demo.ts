import type {ComponentType} from 'react'

/**
 * What a component's `demo.tsx` exports by default: each state worth looking at under its name, so at rest, pressed,
 * disabled, loading, with its longest text, empty, failed. The gallery finds the file by itself.
 */
export type Demos = Record<string, ComponentType>
