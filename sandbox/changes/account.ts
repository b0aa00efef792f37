/*
 * Gives sample requests for commands that change a member's own data, such as favourites, friends,
 * profile, coupons and wallet. In each sample, open connects the app's own sender to a show
 * callback, fields makes the request, and held reads the state, so that a test can compare it
 * before and after. Fields and readings are functions, so they see what earlier changes have left.
 */
import { askAccount, changeAccount } from '@/member/account/service'
import { changeCoupons } from '@/member/coupons/service'
import { formOf } from '@/member/profile/profile'
import { changeMember } from '@/member/service'
import { changeWallet } from '@/member/wallet/service'
import { changeFavourites } from '@/service/favourites'
import { askFriends, changeFriends } from '@/service/friends'
import { sendCommand } from '@/service/requests'
import { lin, type Samples } from './sample'

export const friendNames = async () =>
  (await askFriends('GET_FRIEND_LIST', {})).data.map(({ friend_name }) => friend_name)
/**
 * The identifier is read from the list at the time of the call, so it still fits after an earlier
 * sample has added or deleted friends. With an empty list this throws.
 */
const firstFriend = async () => (await askFriends('GET_FRIEND_LIST', {})).data[0]!.friend_id
/** The texts have emoji, as the service stores them without. */
export const friend = { friend_name: 'Ann 🙂Weaver', area_code: '86', mobile_phone: '1', email: '', is_send_msg: '0' }

export const accountChanges = {
  UPDATE_COLLECTION_STATUS: {
    open: show => changeFavourites('UPDATE_COLLECTION_STATUS', {}, show),
    fields: () => ({ is_collection: 1, collection_id: 1, collection_type: 'COURSE' }),
    // The spread makes a copy, so a favourite added later doesn't slip into a reading taken
    // before.
    held: async () => [...lin.favourites],
  },
  HTOTEL_ISCOLLECT: {
    open: show => changeFavourites('HTOTEL_ISCOLLECT', {}, show),
    fields: () => ({ is_collection: 1, collection_id: 1, collection_type: 'HOTEL' }),
    held: async () => [...lin.favourites],
  },
  CREATE_FRIEND: {
    open: show => changeFriends('CREATE_FRIEND', {}, show),
    fields: () => friend,
    held: friendNames,
    alike: true,
  },
  UPDATE_FRIEND: {
    open: show => changeFriends('UPDATE_FRIEND', {}, show),
    // The name comes after the spread, so 'Bo' replaces the name from friend and shows up in
    // friendNames.
    fields: async () => ({ ...friend, friend_id: await firstFriend(), friend_name: 'Bo' }),
    held: friendNames,
  },
  DELETE_FRIEND: {
    open: show => changeFriends('DELETE_FRIEND', {}, show),
    fields: async () => ({ friend_id: await firstFriend() }),
    held: friendNames,
  },

  SUBMIT_USER_INFO: {
    open: show => changeAccount('SUBMIT_USER_INFO', {}, show),
    fields: () => ({ ...formOf(lin.user), nick_name: 'Links Walker' }),
    held: async () => lin.user,
  },
  BINDCID: {
    open: show => changeMember('BINDCID', {}, show),
    fields: () => ({ cid: 'phone-1' }),
    held: async () => lin.pushClient,
  },
  CHANGE_CURRENCY: {
    open: show => changeMember('CHANGE_CURRENCY', {}, show),
    fields: () => ({ currency_type: 'JPY' }),
    // Asks the service by the same command instead of reading lin, so the reading is the whole
    // answer.
    held: () => sendCommand('CHANGE_CURRENCY', { currency_type: '' }),
  },
  FEEDBACK: {
    open: show => changeAccount('FEEDBACK', {}, show),
    fields: () => ({ content: 'The map stays grey', image_list: [], video_url: '' }),
    // Asks for one page of nine, so notes further down the list don't enter the reading.
    held: async () => (await askAccount('GET_FEEDBACK_LIST', { page: 1, page_size: 9 })).data.map(({ note }) => note),
  },
  BIND_COUPON: {
    open: show => changeCoupons('BIND_COUPON', {}, show),
    fields: () => ({ type: '0', coupon_no: 'GOLF50', course_id: '0' }),
    held: async () => lin.finance.coupon_list.map(({ amount_show }) => amount_show),
  },
  CONVERION_BALANCE_RECHARGE_CARD: {
    open: show => changeWallet('CONVERION_BALANCE_RECHARGE_CARD', {}, show),
    fields: () => ({ card_secret: 'GIFT-300-AB12' }),
    held: async () => lin.finance.user_money,
  },
} satisfies Samples
