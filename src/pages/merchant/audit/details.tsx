/*
 * Lists a sent application as read-only rows, grouped into the same cards as the form. Details
 * first has describe turn the whole application into one displayable value per row name, then
 * walks through the cards and keeps the rows that the conditions show. A card without such rows is
 * left out, and an empty value appears as a dash.
 */
import type {ReactNode} from 'react'
import type {Category} from '@/api/item/category'
import type {MerchantApplication} from '@/api/item/merchant'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {TAXPAYER} from '@/constants/merchant-apply'
import {Image} from '@/kit/image'
import {areaNames} from '@/platform/geocoding/in-one-line'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import type {Conditions} from '../shared/conditions'
import {readDistricts} from '../shared/districts'
import {cards} from '../shared/rows'
import type {RowName} from '../shared/rows'
import {styles} from './style'

interface Props {
  application: MerchantApplication
  conditions: Conditions
  categories: readonly Category[]
}

export function Details({application, conditions, categories}: Props) {
  const values = describe(application, categories)
  return cards.map(({title, rows}) => {
    const shown = rows.filter(([name]) => conditions.isShown(name))
    return (
      shown.length > 0 && (
        <Section key={title} title={t(title)}>
          {shown.map(([name, label]) => (
            <InfoRow key={name} label={t(label)} value={values[name] || '-'} />
          ))}
        </Section>
      )
    )
  })
}

/**
 * The wider type allows a lookup with any string from the server and admits that it may find
 * nothing.
 */
const taxpayers: Record<string, (typeof TAXPAYER)[keyof typeof TAXPAYER] | undefined> = TAXPAYER

/**
 * The return type demands an entry for each RowName, so a new row has to be described here before
 * the code compiles.
 */
function describe(application: MerchantApplication, categories: readonly Category[]): Record<RowName, ReactNode> {
  const {authentication, address, managerCategoryList, taxpayersType, ...company} = application
  // An application without authentication is read as an empty object, and its rows then show
  // dashes. The fields taken out by name need converting; those left in papers are shown as they
  // are.
  const {companyAttachment, companyFunding: funding, foundDate, openDate, closeDate, ...papers} = authentication ?? {}
  const taxpayer = taxpayers[taxpayersType ?? '']
  const licence = companyAttachment?.files?.[0]?.url
  // Filtering the categories rather than the ids gives the names in the order of the category
  // list. An id without a loaded category is dropped, so if the list is empty the row shows a
  // dash.
  const names = categories.filter(({id}) => managerCategoryList?.includes(id)).map(({name}) => name)
  const districts = areaNames(...readDistricts(address).map(({name}) => name))
  return {
    name: company.name,
    lego: papers.lego,
    legoMobile: papers.legoMobile,
    socialCreditCode: papers.socialCreditCode,
    taxpayersType: taxpayer && t(taxpayer),
    categoryList: names.join(),
    address: districts.join(' '),
    detailAddress: company.detailAddress,
    companyFunding: funding && t('merchant.apply.info.companyFundingNum', {funding}),
    foundDate: formatDate(foundDate, 'day'),
    openDate: formatDate(openDate, 'day'),
    closeDate: formatDate(closeDate, 'day'),
    companyAttachment: licence && <Image source={{uri: licence}} resizeMode="cover" style={styles.licence} />,
    taxpayersNum: company.taxpayersNum,
    branchBankName: papers.branchBankName,
    accountName: papers.accountName,
    bankAccount: papers.bankAccount,
    companyWebsite: papers.companyWebsite,
    bizScope: papers.bizScope,
    companyDsp: papers.companyDsp,
  }
}
