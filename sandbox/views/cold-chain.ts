/*
 * Makes up the receipt of a chilled delivery from an order. Rider, box and temperatures derive
 * from the order id, so the same order gives the same figures each time. The times come from the
 * order's own steps.
 */
import {range} from 'es-toolkit'
import type {ColdChainReceipt} from '@/api/trade/cold-chain'
import {timeInChina} from '@/utils/clock'
import type {Data} from '../records'
import type {Order, OrderStage} from '../records/trade'
import {statusOf} from '../trade/orders'

/**
 * Nine samples span eight intervals, so the first falls on the start and the last on the end.
 */
const SAMPLES = 9
const RIDERS = ['林向北', '陶一舟', '季春生']

/** The goods must be kept between 2 and 8 °C. */
const temperatureOf = (id: number, place: number) => 3 + ((id * 31 + place * place * 17) % 23) / 10

/**
 * Temperatures run from 3.0 to 5.2: order 1 starts at 3 + 31 % 23 / 10 = 3.8.
 */
export function coldChainReceipt(data: Data, order: Order): ColdChainReceipt | null {
  const timeOf = (stage: OrderStage) => order.steps.find((step) => step.stage === stage)?.at
  const [startTime, endTime] = [timeOf('PENDING_DELIVER'), timeOf('DELIVERING')]
  // Until both stages are reached there is no receipt.
  if (startTime === undefined || endTime === undefined) return null
  const {name, address, detailAddress} = data.shops[order.shopId]
  const status = statusOf(data, order)
  const signedTime = order.parcels.at(0)?.signedAt
  return {
    rider: RIDERS[order.id % RIDERS.length],
    boxNumber: `LL-${String(order.id % 1000).padStart(4, '0')}`,
    startTime,
    endTime,
    finishTemp: temperatureOf(order.id, SAMPLES - 1),
    track: range(SAMPLES).map((place) => ({
      temp: temperatureOf(order.id, place),
      createdAt: timeInChina(startTime + ((endTime - startTime) * place) / (SAMPLES - 1)),
    })),
    signedTime,
    reverseStatus: status === 'REVERSING' ? 'PROCESSING' : undefined,
    transportStatus: signedTime ? 'Verified' : status === 'CANCEL_ALL' ? 'Delivered' : 'Delivering',
    startAddressShort: name,
    startAddress: `${address}${detailAddress}`,
    endAddressShort: order.address?.poi,
    endAddress: order.address?.detailAddress,
  }
}
