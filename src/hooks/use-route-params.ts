import {useContext} from 'react'
import {NavigationRouteContext} from '@react-navigation/native'
import type {RouteName} from '@/constants/routes'
import type {RouteParams} from '@/services/navigation/types'

type ParamsOf<Name> = Name extends keyof RouteParams ? RouteParams[Name] : Record<string, never>

const none = {}

/**
 * What the screen was opened with: `useRouteParams<'ItemDetail'>()`. From a link everything arrives as text, and a page
 * that was loaded anew in the browser lacks what its address can't carry, such as functions.
 */
export const useRouteParams = <Name extends RouteName>() =>
  (useContext(NavigationRouteContext)?.params ?? none) as Partial<ParamsOf<Name>>
