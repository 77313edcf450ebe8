// The base classes of Expo's native modules and of the objects that they return.
export class EventEmitter {
  private readonly listeners = new Map<string, Set<(...args: unknown[]) => void>>()

  addListener(event: string, listener: (...args: unknown[]) => void) {
    // As this is a set, a listener that is added twice runs once per event, and a single removal
    // ends it.
    const listeners = this.listeners.get(event) ?? new Set()
    this.listeners.set(event, listeners.add(listener))
    return {remove: () => void listeners.delete(listener)}
  }
  removeListener(event: string, listener: (...args: unknown[]) => void) {
    this.listeners.get(event)?.delete(listener)
  }
  removeAllListeners(event: string) {
    // Drops the whole set. A `remove` from before then works on the dropped set, and can't touch a
    // listener that is added anew.
    this.listeners.delete(event)
  }
  emit(event: string, ...args: unknown[]) {
    // A listener removed during the event, before its turn, is skipped.
    for (const listener of this.listeners.get(event) ?? []) listener.apply(this, args)
  }
  listenerCount(event: string) {
    return this.listeners.get(event)?.size ?? 0
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}

export class SharedRef extends SharedObject {}

export class NativeModule extends EventEmitter {
  [name: string]: unknown
}
