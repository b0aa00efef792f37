/*
 * Answers the app's two requests for articles: a page of the list, narrowed by tag or keywords,
 * and a single article as markup. Both choose the caller's language first and escape the text
 * afterwards, where it goes into markup. The search text is prepared once for the whole list,
 * because the list doesn't change while the sandbox runs.
 */
import type { ArticleCommands, HotArticle } from '@/community/articles/service'
import { settings } from '@/service/settings'
import { refuse, type Answers } from '../../commands'
import { inVaryingFormat } from '../../varying-format'
import { pageOf } from '../../paging'
import { matcher, searchText } from '../../search-text'
import { sayIn, type Say, type Words } from '../../words'
import { escapeMarkup } from '../posts/records'
import { articleOf, hotArticles, tags, type Article } from './articles'

/**
 * The keys are the article objects themselves, so only entries of `hotArticles` can be looked up.
 * An article that `articleOf` writes anew is not among them.
 */
const texts = new Map(
  hotArticles.map(article => [article, searchText([article.title, ...article.tags.map(tag => tags[tag]!)])]),
)

/**
 * Tags are sent one higher than their position, which leaves 0 free for "no tag" in the list's
 * filter.
 */
const listed = ({ id, title, introduction, pictures, cover, tags: own }: Article, say: Say): HotArticle => ({
  ...inVaryingFormat(id, { introduction: `<p>${escapeMarkup(say(introduction))}</p>`, title_img: cover }),
  new_id: id,
  title: escapeMarkup(say(title)),
  img_list: pictures,
  tag: own.map(tag => ({ tags_id: tag + 1, name: say(tags[tag]!) })),
})

const site = `https://${settings.siteName}`

/**
 * Heading, text and picture of each part follow the introduction, and the link to the course comes
 * last.
 */
const markupOf = ({ introduction, parts, course }: Article, say: Say) => {
  const told = parts.map(
    ({ heading, text, picture }) =>
      `<h3>${escapeMarkup(say(heading))}</h3><p>${escapeMarkup(say(text))}</p><img src="${picture}" alt="">`,
  )
  // The ampersand is written as an entity because this address stands inside markup. The address
  // for sharing below is plain text and has a bare one.
  const link =
    course &&
    `<p><a href="${site}/course.php?act=detail&amp;golf_course_id=${course.id}">${escapeMarkup(say(course.name))}</a></p>`
  return [`<p>${escapeMarkup(say(introduction))}</p>`, ...told, link ?? ''].join('')
}

const notFound: Words = ['This article is no longer there.', '该文章已下架。', 'Diesen Artikel gibt es nicht mehr.']

export const articles: Answers<ArticleCommands> = {
  GET_INDEX_HOT: ({ page, page_size, keywords, tags_id }, { language }) => {
    const matches = matcher(keywords)
    // A tag takes precedence, and the keywords are then ignored: tags_id "4" finds the articles
    // with tag 3. With "0", an empty value or no number, the keywords decide.
    const found = hotArticles.filter(article =>
      Number(tags_id) ? article.tags.includes(Number(tags_id) - 1) : matches(texts.get(article)!),
    )
    const say = sayIn(language)
    // The count covers all matches, not just the page that is sent.
    return {
      succeed: 1,
      data: pageOf(found, page, page_size).map(article => listed(article, say)),
      filter: { count: String(found.length) },
    }
  },
  GET_HOT_INFO: ({ news_id }, { language }) => {
    const [article, say] = [articleOf(news_id), sayIn(language)]
    if (!article) return refuse(say(notFound))
    const { id, title, introduction, cover, at } = article
    // The title is escaped for the page but plain for sharing. The time is sent in whole seconds,
    // while `at` holds milliseconds.
    return {
      succeed: 1,
      data: {
        title: escapeMarkup(say(title)),
        content: markupOf(article, say),
        add_time: Math.floor(at / 1000),
        share: {
          title: say(title),
          content: say(introduction),
          img_thumb: cover,
          url: `${site}/news.php?act=news_detail&news_id=${id}`,
        },
      },
    }
  },
}
