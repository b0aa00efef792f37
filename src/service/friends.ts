/*
 * Reads and changes the member's saved golf partners. `changeFriends` states for each change how
 * to deal with a lost answer: creating and deleting are checked against a newly fetched list,
 * while updating is marked "sets".
 */
import type { Flag } from './flags'
import { createChange } from './change'
import { sameId } from './id'
import { adds, sameWords } from './lost-changes'
import { createAsk, dataOf, type Answer } from './requests'

/** A golf partner saved by the member, suggested when players are entered. */
export interface Friend {
  friend_id: number | string
  friend_name: string
  /** The dialling code, without "+". */
  area_code?: string
  mobile_phone?: string
  email?: string
  /** 1 if the friend gets messages about bookings. */
  is_send_msg?: Flag
}
/**
 * Every field must be sent, even those that may be absent from a friend that was read.
 */
type FriendFields = Required<Omit<Friend, 'friend_id'>>

export interface FriendCommands {
  GET_FRIEND_LIST: { sends: object; answers: Answer<Friend[]> }
  GET_FRIEND_INFO: { sends: { friend_id: string }; answers: Answer<Friend> }
  CREATE_FRIEND: { sends: FriendFields; answers: Answer }
  UPDATE_FRIEND: { sends: FriendFields & { friend_id: Friend['friend_id'] }; answers: Answer }
  DELETE_FRIEND: { sends: { friend_id: Friend['friend_id'] }; answers: Answer }
}

/** Orders separate the players' names with commas. */
export const withoutCommas = (typed: string) => typed.replaceAll(',', '')

export const askFriends = createAsk<FriendCommands>({ GET_FRIEND_LIST: { data: [{}] }, GET_FRIEND_INFO: { data: {} } })

const friends = async () => dataOf(await askFriends('GET_FRIEND_LIST', {}))

export const changeFriends = createChange<FriendCommands>({
  CREATE_FRIEND: adds({
    latest: friends,
    keyOf: ({ friend_id }) => friend_id,
    // The sent fields contain no ID, so a new friend can be recognised just by the name.
    isSent: ({ friend_name }, sent) => sameWords(friend_name, sent.friend_name),
  }),
  UPDATE_FRIEND: 'sets',
  DELETE_FRIEND: {
    // Done once the ID is no longer in the list, which also holds if the friend was already gone
    // before.
    isDone: async sent => !(await friends()).some(({ friend_id }) => sameId(friend_id, sent.friend_id)),
  },
})
