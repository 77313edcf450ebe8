import type {ComponentType} from 'react'

/**
 * The default export of a component's `demo.tsx`: every state worth looking at under its name, such as pressed,
 * disabled, loading, with its longest text, empty or failed. The gallery finds the file by itself.
 */
export type Demos = Record<string, ComponentType>
