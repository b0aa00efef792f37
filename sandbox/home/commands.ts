import type { Banner, HomeCommands, ViewedItem } from '@/home/service'
import { addDays, dayText, today } from '@/service/days'
import { isMember, type Answers } from '../commands'
import { banners, type Region, type SampleBanner, type Words } from './banners'
import { advert, guides, viewed, type Viewed } from './samples'

const picture = (name: string) => `/sandbox/pictures/${name}.svg`

type InLanguage = (words: Words) => string

/** Simplified Chinese and German for those who ask for them, English for everybody else. */
const languageOf = (code: string): InLanguage => ([en, zh, de]) => code === '1' ? zh : code === '7' ? de : en

const regionInfo = ({ name, ...ids }: Region, text: InLanguage) => ({ ...ids, region_name: text(name) })

const banner = (sample: SampleBanner, text: InLanguage): Banner => ({
  img: picture(sample.picture),
  img_height: sample.height,
  activity_direction: sample.to,
  search_date: sample.days === undefined ? undefined : dayText(addDays(today(), sample.days)),
  wap_content: sample.link,
  other_info: {
    activity_content_name: text(sample.title),
    propaganda: text(sample.text),
    ...sample.region && regionInfo(sample.region, text),
    ...sample.info,
  },
})

const viewedItem = ({ name, picture: drawn, ...item }: Viewed, text: InLanguage): ViewedItem =>
  ({ ...item, name: text(name), img: picture(drawn) })

export const home: Answers<HomeCommands> = {
  INDEX_BANNER_LIST: ({ page, page_size }, { language }) => {
    const [size, text] = [Number(page_size), languageOf(language)]
    const from = (Number(page) - 1) * size
    return { succeed: 1, data: banners.slice(from, from + size).map(sample => banner(sample, text)), count: banners.length }
  },
  INDEX_MapGuide_LIST: (_, { language }) => {
    const text = languageOf(language)
    return { succeed: 1, data: { list: guides.map(({ id, name, picture: drawn }) => ({ id, map_name: text(name), image: picture(drawn) })) } }
  },
  GET_USER_HISTORY: (_, caller) => {
    const text = languageOf(caller.language)
    return { succeed: 1, data: isMember(caller) ? viewed.map(item => item && viewedItem(item, text)) : [] }
  },
  GET_RECOMMENT_ACTIVITY: () => ({ status: true, data: { img2show: advert(dayText(addDays(today(), 2))) } }),
}
