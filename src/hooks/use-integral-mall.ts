import {useAsyncStorage, useDelAsyncStorage} from './use-async-storage'

/** While it is stored, every request says that it comes from the points mall. */
const KEY = 'integralMall'

/** Whether the shopper was in the points mall when the component appeared; and the ways in and out. */
export function useIntegralMall() {
  const [isIntegralMall, delIntegralMallCache, setIntegralMallCache] = useAsyncStorage(KEY)
  return {isIntegralMall, delIntegralMallCache, setIntegralMallCache}
}

/** Leads out of the points mall. */
export const useDelIntegralMallCache = () => useDelAsyncStorage(KEY)
