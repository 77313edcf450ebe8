/*
 * Shows the address picker without an address, with one already chosen, and with only two levels.
 * Each chosen address goes back in as `initAddress`, so reopening the picker starts from it.
 */
import {useState} from 'react'
import {DEFAULT_ADDRESS} from '@/constants/address'
import type {Demos} from '@/kit/demo'
import {List} from '@/kit/list'
import type {RegionSelection} from '@/kit/address-picker'
import {AddressCommonPicker} from '.'

/**
 * Returns a component rather than an element, so that each demo can have its own state.
 */
const row = (initAddress?: RegionSelection, level = 4) =>
  function Region() {
    const [address, setAddress] = useState(initAddress ?? {})
    // `join` turns missing parts into empty texts. Without any part, only blanks remain, `trim`
    // removes them, and the prompt appears.
    const {province, city, region, street} = address
    return (
      <AddressCommonPicker title="请选择所在地区" level={level} initAddress={address} handleOk={setAddress}>
        <List.Item arrow="horizontal">{[province, city, region, street].join(' ').trim() || '请选择'}</List.Item>
      </AddressCommonPicker>
    )
  }

export default {
  还没有选择: row(),
  已经选择: row(DEFAULT_ADDRESS),
  只到城市: row(undefined, 2),
} satisfies Demos
