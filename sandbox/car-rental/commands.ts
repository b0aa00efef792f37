/*
 * Answers the commands for rented cars in two channels, whose orders differ in their `chinese`
 * flag. Lists, details and amounts due come from shared functions that take this flag and return a
 * handler for one channel. New orders are left to the place-order module, while cancelling and
 * refunding happen here in one step through the booking lifecycle. Handlers that work on orders
 * are wrapped in forMembers, which passes them the member whose orders they may use.
 */
import type { CarRentalCommands, DepositRules, RentalDue } from '@/car-rental/service'
import { surcharges } from '../booking/charge'
import { canCancel, cancel, orderOf, ordersOf, refund } from '../booking/lifecycle'
import { dueOnline } from '../booking/order'
import { accepted, reasons } from '../booking/words'
import { forMembers, refuse, type Answers } from '../commands'
import { markAddress } from '../marks'
import { convert } from '../money'
import { pageOf } from '../paging'
import { sayIn, type Words } from '../words'
import { isRented, type RentedCar } from './order/rented'
import { rentalRow } from './order/row'
import { takePackage, takeQuote } from './order/place-order'

/** Each channel only finds its own orders. */
const one = <Record>(chinese: boolean, tell: (order: RentedCar, language: string) => Record) =>
  forMembers(({ order_sn }: { order_sn: string }, member, { language }) => {
    // An order from the other channel or of another kind gets the same refusal as a missing one.
    const order = orderOf(member, order_sn)
    return order && isRented(order) && order.chinese === chinese
      ? { succeed: 1, data: tell(order, language) }
      : refuse(sayIn(language)(reasons.noOrder))
  })

/**
 * takePayment expects the amount in the order's currency for ALLINPAY and the CNY amount for other
 * methods, so `due_amount` and `rmb_amount` must be derived in the same way as in dueBy there.
 */
const dueOf = (chinese: boolean) =>
  one(chinese, (order): RentalDue => ({
    order_sn: order.sn,
    order_type: 31,
    rmb_amount: convert(dueOnline(order), order.currency, 'CNY'),
    due_amount: dueOnline(order),
    currency: order.currency,
    allinpay_addition_fee: surcharges.ALLINPAY,
    ...(chinese && { lakalapay_addition_fee: surcharges.LAKALAPAY }),
  }))

const list = (chinese: boolean): Answers<CarRentalCommands>['ORDERLIST'] =>
  forMembers(({ page, limit, status }, member, { language }) => {
    // Rows are built before the status filter because `status` is compared with the status of the
    // row, and filtered before paging so that pages count only matching orders. The status '-1'
    // keeps all rows.
    const rows = ordersOf(member)
      .filter(isRented)
      .filter(order => order.chinese === chinese)
      .map(order => rentalRow(order, language))
    return {
      succeed: 1,
      data: {
        list: pageOf(
          rows.filter(row => status === '-1' || row.status === status),
          page,
          limit,
        ),
      },
    }
  })

/** Reason 10 requires a text. */
const cancelReasons: [id: number, text: Words][] = [
  [
    1,
    [
      'My plans have changed',
      '行程有变',
      'Meine Pläne haben sich geändert',
      '予定が変わった',
      '일정이 변경됨',
      'แผนเปลี่ยน',
      'Mes projets ont changé',
      'Mis planes han cambiado',
      'Mina planer har ändrats',
      'Mijn plannen zijn veranderd',
      'Kế hoạch của tôi thay đổi',
      'Rancangan saya berubah',
      'Rencana saya berubah',
    ],
  ],
  [
    2,
    [
      'I want another car',
      '想更换车型',
      'Ich möchte ein anderes Auto',
      '別の車にしたい',
      '다른 차량을 원함',
      'ต้องการรถคันอื่น',
      'Je veux une autre voiture',
      'Quiero otro coche',
      'Jag vill ha en annan bil',
      'Ik wil een andere auto',
      'Tôi muốn xe khác',
      'Saya mahu kereta lain',
      'Saya ingin mobil lain',
    ],
  ],
  [
    3,
    [
      'I have found a better price',
      '找到了更低的价格',
      'Ich habe einen besseren Preis gefunden',
      'もっと安い料金を見つけた',
      '더 저렴한 요금을 찾음',
      'พบราคาที่ดีกว่า',
      'J’ai trouvé moins cher',
      'He encontrado un precio mejor',
      'Jag har hittat ett bättre pris',
      'Ik heb een betere prijs gevonden',
      'Tôi tìm được giá tốt hơn',
      'Saya jumpa harga lebih baik',
      'Saya menemukan harga lebih baik',
    ],
  ],
  [
    4,
    [
      'I do not have the documents that are needed',
      '缺少取车所需证件',
      'Mir fehlen nötige Papiere',
      '必要な書類がない',
      '필요한 서류가 없음',
    ],
  ],
  [
    10,
    [
      'Another reason',
      '其他原因',
      'Ein anderer Grund',
      'その他',
      '기타',
      'เหตุผลอื่น',
      'Autre raison',
      'Otro motivo',
      'Annan anledning',
      'Een andere reden',
      'Lý do khác',
      'Sebab lain',
      'Alasan lain',
    ],
  ],
]

/**
 * These texts stay in Chinese whatever the language of the request.
 */
const deposit: DepositRules = {
  desc: {
    data: [
      {
        title: '信用卡预授权',
        creditDesc: '<p>取车时门店将冻结约<b>¥3,000</b>押金。</p>',
        content: {
          cardContent: {
            unSupportData: { title: '<b>不接受带有银联标识的卡片</b>', img: markAddress('UNIONPAY') },
            imgs: ['VISA', 'MASTERCARD', 'JCB'].map(markAddress),
          },
          depositSummary: '还车后约30天解冻。',
          otherContent: '信用卡须为主驾驶人本人名下的实体卡。',
        },
      },
    ],
    cnNode: { title: '请注意', content: '额度不足将无法取车。' },
  },
}

/**
 * The flag is false for the general channel and true for the Chinese one. New orders have separate
 * handlers, as one takes a quote and the other a package. BOOKINGCANCEL checks only that the order
 * is a rented car, so it serves both channels.
 */
export const carRental: Answers<CarRentalCommands> = {
  ORDERLIST: list(false),
  ZUCHEORDERLIST: list(true),
  ORDERPAYINFO: dueOf(false),
  ZUCHEORDERINFO: dueOf(true),
  ORDERDETAIL: one(false, rentalRow),
  ZUCHEORDERDETAIL: one(true, rentalRow),
  CREATEORDER: forMembers(takeQuote),
  ZUCHECREATEORDER: forMembers(takePackage),
  ZUCHEPOLICYDEPOSIT: () => ({ succeed: 1, data: deposit }),
  // The id is sent as a number here, while BOOKINGCANCEL gets it back as a string and compares it
  // with '10'.
  CANCELREASON: (_, { language }) => ({
    succeed: 1,
    data: cancelReasons.map(([reason_id, text]) => ({ reason_id, description: sayIn(language)(text) })),
  }),
  BOOKINGCANCEL: forMembers(({ order_sn, reason_id, other_reason }, member, { language }) => {
    const say = sayIn(language)
    const order = orderOf(member, order_sn)
    if (!order || !isRented(order)) return refuse(say(reasons.noOrder))
    // For reason 10, a text of only spaces counts as missing. Other reasons need no text.
    if (!reason_id || (reason_id === '10' && !other_reason?.trim())) return refuse(say(reasons.noReason))
    // The refusals all come before cancel, so a refused request doesn't cancel or refund anything.
    if (!canCancel(order)) return refuse(say(reasons.noCancel))
    cancel(order)
    // Refunded without a separate request.
    refund(order)
    return { succeed: 1, reason: say(accepted.cancelled), data: [] }
  }),
}
