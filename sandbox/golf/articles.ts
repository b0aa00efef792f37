/*
 * Supplies the articles shown with a golf course. They are fixed entries with a subject, and
 * relatedArticles picks those that fit the land around the course's town, then turns them into the
 * app's Article with the title in the customer's language. Picture names become addresses only at
 * that point.
 */
import type { Article } from '@/golf/service'
import { pictureAddress, type PictureName } from '../pictures/address'
import type { Land } from '../places'
import type { Say, Words } from '../words'
import type { Course } from './courses'

/**
 * An article as it is kept here, before relatedArticles translates it and renames its fields for
 * the app.
 */
interface GolfArticle {
  id: number
  /**
   * Compared with the land of the course's town; "all" fits every course.
   */
  about: Land | 'all'
  /**
   * Titles are given in English, Chinese and German, in this order.
   */
  title: Words
  picture: PictureName
  author: string
  /**
   * The number in the name of a portrait picture, so 12 leads to "portrait-12". Without it, the
   * avatar is an empty text.
   */
  portrait?: number
}

/**
 * The order here is the order in the answer, as filtering keeps it. Article 307 is about "all", so
 * even a land without an article of its own gets one.
 */
export const golfArticles: GolfArticle[] = [
  {
    id: 301,
    about: 'sea',
    picture: 'golf-sea-41',
    author: 'Ruairi',
    portrait: 12,
    title: [
      'How to keep the ball low when the wind comes off the sea',
      '海风来袭时如何打低飞球',
      'So bleibt der Ball flach, wenn der Wind vom Meer kommt',
    ],
  },
  {
    id: 302,
    about: 'sea',
    picture: 'food-31',
    author: '海风一号木',
    portrait: 5,
    title: [
      'Seafood within a five-iron of the eighteenth green',
      '离第十八洞果岭一杆之遥的海鲜馆',
      'Fisch und Krabben, ein Fünfereisen vom 18. Grün entfernt',
    ],
  },
  {
    id: 303,
    about: 'mountain',
    picture: 'golf-mountain-42',
    author: 'Marguerite',
    title: [
      'Altitude does this to your distances: a table to take along, and why the short irons fool you most',
      '高海拔对距离的影响：一张随身表格，以及短铁为何最容易出错',
      'Was die Höhe mit Ihren Weiten macht: eine Tabelle zum Mitnehmen',
    ],
  },
  {
    id: 304,
    about: 'desert',
    picture: 'golf-desert-43',
    author: 'J. Okafor',
    portrait: 21,
    title: [
      'Playing at night, and what to drink by day',
      '夜场打球指南，以及白天该喝什么',
      'Nachts spielen, und was man tagsüber trinkt',
    ],
  },
  {
    id: 305,
    about: 'forest',
    picture: 'golf-forest-44',
    author: '果岭上的猫',
    portrait: 30,
    title: [
      'Twelve birds you may meet on the back nine',
      '后九洞可能遇见的十二种鸟',
      'Zwölf Vögel, denen man auf den zweiten Neun begegnet',
    ],
  },
  {
    id: 306,
    about: 'forest',
    picture: 'portrait-45',
    author: 'Emma',
    title: ['My first caddie', '我的第一位球童', 'Mein erster Caddie'],
  },
  {
    id: 307,
    about: 'all',
    picture: 'goods-46',
    author: '老周打球',
    portrait: 8,
    title: ['Packing clubs for a flight', '球包托运全攻略', 'Schläger flugfertig packen'],
  },
]

/**
 * Courses whose id is divisible by 6, such as 6 and 12, have no articles, so the empty list occurs
 * as well. Course 1 in a town by the sea would get 301, 302 and 307. The article's id is renamed
 * to new_id while unpacking, which also keeps it apart from the course's id.
 */
export const relatedArticles = ({ id, town }: Course, say: Say): Article[] =>
  id % 6 === 0
    ? []
    : golfArticles
        .filter(({ about }) => about === town.land || about === 'all')
        .map(({ id: new_id, title, picture, author, portrait }) => ({
          new_id,
          title_img: pictureAddress(picture),
          title: say(title),
          avatar: portrait ? pictureAddress(`portrait-${portrait}`) : '',
          author_name: author,
        }))
