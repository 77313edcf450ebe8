/*
 * Merges the groups of forms into one table, from which the type `Form` and its check are derived.
 */
import {bags} from './bags'
import {bottles} from './bottles'
import {cartons} from './cartons'
import {devices} from './devices'
import {extras} from './extras'
import {herbs} from './herbs'

export const forms = {...cartons, ...bottles, ...bags, ...herbs, ...devices, ...extras}

export type Form = keyof typeof forms

/**
 * Only own keys count, so "constructor" in an address isn't taken for a form.
 */
export const isForm = (name: string): name is Form => Object.hasOwn(forms, name)
