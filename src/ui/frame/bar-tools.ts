import { computed, ref, watch } from 'vue'
import { $t } from '@/locales'
import { phrase } from '@/locales/phrase'
import { openBrowser } from '@/phone/browser'
import { goBack } from '@/phone/pages'
import { settings } from '@/service/settings'
import { $callPhone } from '@/service/tips'

/** Buttons at the right of the title bar. */
export interface BarToolProps {
  isShowQlmOrderBtn?: boolean
  isShowQlmBtn?: boolean
  isshare?: boolean
  iscollect?: boolean
  iscollectGray?: boolean
  /** 1 if the page is among the member's favourites. */
  iscollection?: number
  isexchange?: boolean
  isShowMallOrder?: boolean
  isShowShopScreen?: boolean
  isShowLanguageBtn?: boolean
  isSave?: boolean
  isCancel?: boolean
  isAdd?: boolean
  isShowAddConpon?: boolean
  /** Calls support. */
  showPhone?: boolean
}

export interface BarToolEvents {
  share: []
  save: []
  add: []
  exchange: []
  toPage: []
  openOrders: []
  showSelectLanguage: []
  getType: [card: 'qlm' | 'entitlement']
  toggleCollect: [collected: 0 | 1]
}

type Emit = <Name extends keyof BarToolEvents>(name: Name, ...value: BarToolEvents[Name]) => void

interface Tool {
  shown?: boolean
  icon?: string
  text?: string
  /** For screen readers, if there is only an icon. */
  name?: string
  faint?: boolean
  pressed?: boolean
  tap?: () => void
}

const useFavouriteTool = (props: BarToolProps, emit: Emit) => {
  const collected = ref(false)
  watch(
    () => props.iscollection,
    mark => {
      collected.value = mark === 1
    },
    { immediate: true },
  )
  return computed((): Tool => ({
    shown: props.iscollect || props.iscollectGray,
    icon: collected.value ? 'heart-fill' : 'heart',
    name: $t('myCollect'),
    faint: props.iscollectGray && !collected.value,
    pressed: collected.value,
    tap: () => {
      collected.value = !collected.value
      emit('toggleCollect', collected.value ? 1 : 0)
    },
  }))
}

export const useBarTools = (props: BarToolProps, emit: Emit) => {
  const collect = useFavouriteTool(props, emit)
  return computed(() => {
    const tools: Tool[] = [
      { shown: props.isshare, icon: 'share', name: $t('COMMUNITY_FIND_SHARE'), tap: () => emit('share') },
      collect.value,
      {
        shown: props.showPhone,
        icon: 'phone',
        name: phrase($t('call'), $t('lumero')),
        tap: () => void $callPhone(settings.servicePhone),
      },
      { shown: props.isexchange, text: $t('redeemCard'), tap: () => emit('exchange') },
      { shown: props.isShowMallOrder, icon: 'receipt' },
      { shown: props.isShowShopScreen, icon: 'filter', name: $t('screening'), tap: () => emit('toPage') },
      {
        shown: props.isShowLanguageBtn,
        icon: 'filter',
        text: $t('LanguageSelection'),
        tap: () => emit('showSelectLanguage'),
      },
      { shown: props.isSave, text: $t('save'), tap: () => emit('save') },
      { shown: props.isCancel, text: $t('cancel'), tap: () => goBack() },
      { shown: props.isAdd, text: $t('add'), tap: () => emit('add') },
      { shown: props.isShowAddConpon, text: $t('bindNewStamps'), tap: () => emit('add') },
    ]
    return tools.filter(({ shown }) => shown)
  })
}

/** The order menu stays open when it opens a page, and is still open on the way back. */
const orderEntries = (emit: Emit) => {
  const entries = [{ text: $t('memberOrder'), choose: () => emit('openOrders') }]
  const { partnerName, partnerSite } = settings
  return partnerName
    ? [...entries, { text: phrase(partnerName, $t('order')), choose: () => openBrowser(partnerSite) }]
    : entries
}

export const useBarMenus = (props: BarToolProps, emit: Emit) => {
  const open = ref(false)
  const choose = (card: 'qlm' | 'entitlement') => () => {
    open.value = false
    emit('getType', card)
  }
  const cardEntries = () => [
    { text: $t('pet_card'), choose: choose('qlm') },
    { text: $t('EquityCard'), choose: choose('entitlement') },
  ]
  const menus = computed(() =>
    [
      {
        shown: props.isShowQlmOrderBtn,
        icon: 'receipt',
        name: $t('order'),
        text: $t('order'),
        entries: orderEntries(emit),
      },
      { shown: props.isShowQlmBtn, icon: 'more', name: $t('TRAVEL_MORE'), text: '', entries: cardEntries() },
    ].filter(({ shown }) => shown),
  )
  return { open, menus }
}
