import type { TextKey } from '@/locales'

/** The texts that introduce the membership, in order. */

export const benefits: { icon: string; title: TextKey; text: TextKey }[] = [
  { icon: 'golf', title: 'QLM_ICON1', text: 'QLM_ICON_TEXT1' },
  { icon: 'ski', title: 'QLM_ICON4', text: 'QLM_ICON_TEXT4' },
  { icon: 'car', title: 'QLM_ICON3', text: 'QLM_ICON_TEXT3' },
  { icon: 'hotel', title: 'QLM_ICON2', text: 'QLM_ICON_TEXT2' },
  { icon: 'travel', title: 'QLM_ICON5', text: 'QLM_ICON_TEXT5' },
  { icon: 'crown', title: 'QLM_ICON6', text: 'QLM_ICON_TEXT6' },
]

interface Membership {
  icon: string
  title: TextKey
  names: TextKey[]
  lines: TextKey[]
  heading: TextKey
  /** Empty in some languages. */
  quotes: TextKey[]
}

export const memberships: Membership[] = [
  {
    icon: 'member',
    title: 'QLM_CARD1_TITLE',
    names: ['QLM_CARD1_NAME1', 'QLM_CARD1_NAME2'],
    lines: ['QLM_CARD1_TEXT1', 'QLM_CARD1_TEXT2', 'QLM_CARD1_TEXT3'],
    heading: 'QLM_CARD1_INFO_TITLE',
    quotes: ['QLM_CARD1_CHAT_TEXT_ORG1', 'QLM_CARD1_CHAT_TEXT_ORG2'],
  },
  {
    icon: 'family',
    title: 'QLM_CARD2_TITLE',
    names: ['QLM_CARD2_NAME1', 'QLM_CARD2_NAME2'],
    lines: ['QLM_CARD2_TEXT1', 'QLM_CARD2_TEXT2', 'QLM_CARD2_TEXT3'],
    heading: 'QLM_CARD2_INFO_TITLE',
    quotes: ['QLM_CARD2_CHAT_TEXT_ORG1', 'QLM_CARD2_CHAT_TEXT_ORG2', 'QLM_CARD2_CHAT_TEXT_ORG3'],
  },
  {
    icon: 'briefcase',
    title: 'QLM_CARD3_TITLE',
    names: ['QLM_CARD3_NAME1'],
    lines: ['QLM_CARD3_TEXT1', 'QLM_CARD3_TEXT2', 'QLM_CARD3_TEXT3'],
    heading: 'QLM_CARD3_INFO_TITLE',
    quotes: ['QLM_CARD3_CHAT_TEXT_ORG1', 'QLM_CARD3_CHAT_TEXT_ORG2', 'QLM_CARD3_CHAT_TEXT_ORG3'],
  },
]
