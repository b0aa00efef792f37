/*
 * Holds the phrases from which the assistant's replies are put together, one set for each bot. A
 * bot is found by its position, which must match the position of its key in the settings. The
 * position is not the language code: the bot at 3 speaks language "4", and the one at 6 speaks
 * "12". Inserting a set in the middle therefore gives every later key another language.
 */
import { sayIn } from '../words'

/**
 * `hello` and `lost` are complete replies by themselves. `found` and `more` stand above a list or
 * links, which is why they end in a colon.
 */
interface BotWords {
  hello: string
  /** Introduces the courses of a town. */
  found: string
  /** Introduces further links. */
  more: string
  /** For questions without a town, or about one without courses. */
  lost: string
}

/**
 * Serves two bots, directly and as the source of `inTraditional`, so a change here reaches both.
 */
const chinese: BotWords = {
  hello: '您好！我熟悉各地的球场、附近的酒店和交通。您想去哪里打球？',
  found: '那里有以下球场可以预订：',
  more: '如果想多住几天，可以看看这些：',
  lost: '请告诉我城市，我来为您查找球场。三亚或昆明怎么样？',
}
/**
 * Passes each phrase through `sayIn` for language "3", so that no second Chinese text has to be
 * maintained. The phrase fills both the English and the Chinese place of the `Words`.
 * `Object.fromEntries` loses the names of the keys, hence the cast. A phrase added to `chinese` is
 * converted as well.
 */
const inTraditional = Object.fromEntries(
  Object.entries(chinese).map(([name, text]) => [name, sayIn('3')([text, text])]),
) as unknown as BotWords

/** In the order of the bots. `language` is a language code. */
export const botWords: [language: string, words: BotWords][] = [
  ['1', chinese],
  [
    '2',
    {
      hello: 'こんにちは！ゴルフ場、近くのホテル、行き方をご案内します。どちらでプレーしますか？',
      found: 'こちらのゴルフ場を予約できます：',
      more: '何日か滞在されるなら、こちらもどうぞ：',
      lost: '町の名前を教えていただければ、ゴルフ場をお探しします。三亜や昆明はいかがですか？',
    },
  ],
  ['3', inTraditional],
  [
    '4',
    {
      hello: 'Hello! I know the courses, the hotels beside them and the way there. Where would you like to play?',
      found: 'These courses have tee times there:',
      more: 'If you would like to stay a few days:',
      lost: 'Tell me a town, and I will look for courses there. How about Sanya or Kunming?',
    },
  ],
  [
    '5',
    {
      hello: '안녕하세요! 골프장과 근처 호텔, 가는 길을 알려 드려요. 어디에서 치고 싶으세요?',
      found: '예약할 수 있는 골프장입니다:',
      more: '며칠 머무르신다면 이것도 보세요:',
      lost: '도시를 말씀해 주시면 골프장을 찾아 드릴게요. 싼야나 쿤밍은 어떠세요?',
    },
  ],
  [
    '6',
    {
      hello: 'สวัสดีค่ะ ฉันรู้จักสนามกอล์ฟ โรงแรมใกล้เคียง และเส้นทางไปที่นั่น คุณอยากไปตีกอล์ฟที่ไหนคะ',
      found: 'สนามเหล่านี้มีเวลาออกรอบให้จอง:',
      more: 'หากอยากพักสักสองสามวัน ลองดูนี่ค่ะ:',
      lost: 'บอกชื่อเมืองมาได้เลยค่ะ ฉันจะหาสนามให้ ซานย่าหรือคุนหมิงดีไหมคะ',
    },
  ],
  [
    '12',
    {
      hello: 'Xin chào! Tôi biết các sân golf, khách sạn gần đó và đường đi. Bạn muốn chơi ở đâu?',
      found: 'Các sân này còn giờ phát bóng:',
      more: 'Nếu bạn muốn ở lại vài ngày:',
      lost: 'Hãy cho tôi biết tên thành phố, tôi sẽ tìm sân ở đó. Tam Á hay Côn Minh thì sao?',
    },
  ],
  [
    '13',
    {
      hello: 'Helo! Saya tahu padang golf, hotel berdekatan dan jalan ke sana. Di manakah anda ingin bermain?',
      found: 'Padang ini ada waktu tee di sana:',
      more: 'Jika anda ingin tinggal beberapa hari:',
      lost: 'Beritahu saya nama bandar, dan saya akan mencari padang di sana. Bagaimana dengan Sanya atau Kunming?',
    },
  ],
  [
    '14',
    {
      hello: 'Halo! Saya tahu lapangan golf, hotel di dekatnya, dan jalan ke sana. Anda ingin bermain di mana?',
      found: 'Lapangan ini punya waktu tee di sana:',
      more: 'Kalau Anda ingin menginap beberapa hari:',
      lost: 'Sebutkan nama kota, dan saya akan mencari lapangan di sana. Bagaimana kalau Sanya atau Kunming?',
    },
  ],
]
