import { $t } from '@/locales'
import { amountText, readAmount } from '@/locales/amounts'
import type { MemberFinance } from '@/service/finance'
import { hundredths, type Amount } from '@/service/money'
import type { Bill, PayPage } from './pay-page'
import type { WalletName } from './service'

/** A wallet on a pay page. */
export interface Wallet {
  name: WalletName
  icon: string
  label: string
  /** The kind of card. */
  kind?: string
  /** The balance. */
  held: Amount
  /** Whether it can be selected. */
  usable: boolean
}

const noCard = 'Unknown'

type Rules = Pick<PayPage<object, unknown>, 'wallets' | 'emptyWallets'>

/** Wallets can only pay in CNY. */
export const walletsFor = (
  { wallets, emptyWallets }: Rules,
  { user_money, qlm }: MemberFinance,
  { currency }: Bill,
): Wallet[] => {
  const inYuan = currency === 'CNY'
  const hasCard = qlm.qlm_card_type_name !== noCard
  const balance: Wallet = {
    name: 'BALANCE',
    icon: 'wallet',
    label: $t('AccountBalance'),
    held: user_money,
    usable: inYuan && (emptyWallets || readAmount(user_money) > 0),
  }
  const card: Wallet = {
    name: 'QLM',
    icon: 'crown',
    label: 'Vantoro Club',
    kind: hasCard ? qlm.qlm_card_type_name : undefined,
    held: qlm.qmx_balance,
    usable: inYuan && readAmount(qlm.qmx_balance) > 0,
  }
  return [balance, card].filter(
    ({ name, held }) => wallets.includes(name) && amountText(held) && (name === 'BALANCE' || hasCard || emptyWallets),
  )
}

/** The balance left if the wallet pays the whole bill. */
export const leftAfter = ({ held }: Wallet, { due }: Bill) => Math.max(0, hundredths(held) - hundredths(due)) / 100
