import { beforeEach, describe, expect, it } from 'vitest'
import { PageStack, type LivePage, type AnyPage } from './page-stack'

const home: AnyPage = { address: 'home', tab: true }
const orders: AnyPage = { address: 'orders', tab: true }
const [list, detail, picker] = ['list', 'detail', 'picker'].map(address => ({ address })) as [AnyPage, AnyPage, AnyPage]

let stack: PageStack
let log: string[]
let left = 0

/** The host: runs the code of pages that are new, as the views would. */
const draw = () => {
  for (const page of stack.alive.filter(page => !page.loaded)) {
    const name = page.row.address
    log.push(`${name} load`)
    page.hooks.show.push(() => log.push(`${name} show`))
    page.hooks.hide.push(() => log.push(`${name} hide`))
    page.hooks.unload.push(() => log.push(`${name} unload`))
    stack.loaded(page)
  }
}

const done = async (...asked: unknown[]) => {
  await Promise.resolve()
  return asked
}
const standing = () => stack.pages.map(page => page.row.address)
const top = () => stack.top as LivePage

beforeEach(async () => {
  log = []
  left = 0
  stack = new PageStack({
    back: () => stack.switchTab(home),
    leaveApp: () => {
      left++
    },
    changed: draw,
  })
  await done(stack.start(home))
})

describe('the page stack', () => {
  it('tells pages of their lives in order', async () => {
    await done(stack.open(list))
    await done(stack.back())
    expect(log).toEqual([
      'home load',
      'home show',
      'home hide',
      'list load',
      'list show',
      'list hide',
      'list unload',
      'home show',
    ])
  })

  it('waits until the handler that navigates has finished', async () => {
    stack.open(list)
    expect(standing()).toEqual(['home'])
    await done()
    expect(standing()).toEqual(['home', 'list'])
  })

  it.each<[string, () => unknown, string[]]>([
    ['open adds a page', () => stack.open(detail), ['home', 'list', 'detail']],
    ['open leaves tab pages alone', () => stack.open(orders), ['home', 'list']],
    ['redirect takes the place of the top page', () => stack.redirect(detail), ['home', 'detail']],
    ['relaunch closes everything', () => stack.relaunch(detail), ['detail']],
    ['switching closes what stands above the tabs', () => stack.switchTab(orders), ['orders']],
    ['only tabs can be switched to', () => stack.switchTab(detail), ['home', 'list']],
    ['back stops at the lowest page', () => stack.back(9), ['home']],
  ])('%s', async (_, go, expected) => {
    await done(stack.open(list))
    await done(go())
    expect(standing()).toEqual(expected)
  })

  it('keeps tabs alive, but starts one afresh that was replaced', async () => {
    await done(stack.switchTab(orders))
    await done(stack.switchTab(home))
    expect(log.filter(line => line === 'home load')).toHaveLength(1)
    await done(stack.redirect(detail))
    expect(standing()).toEqual(['detail'])
    await done(stack.switchTab(home))
    expect(log.filter(line => line === 'home load')).toHaveLength(2)
    await done(stack.switchTab(orders))
    expect(log.filter(line => line === 'orders load')).toHaveLength(1)
  })

  it('gives a choice to the opener, then stores it, then closes the picker', async () => {
    const heard: unknown[] = []
    const hear = (who: string) => (chosen: string) => heard.push([who, chosen, standing().at(-1)])
    await done(stack.open(list))
    await done(stack.open({ ...picker, stores: { set: hear('stored') } }, {}, hear('opener')))
    const closing = top()
    await done(stack.handBack(closing, 'Tuesday' as never))
    stack.handBack(closing, 'Wednesday' as never)
    expect(heard).toEqual([
      ['opener', 'Tuesday', 'picker'],
      ['stored', 'Tuesday', 'picker'],
    ])
    expect(standing()).toEqual(['home', 'list'])
  })

  it('lets whoever takes a choice open another page', async () => {
    await done(stack.open(list))
    await done(stack.open(picker, {}, () => stack.open(detail)))
    await done(stack.handBack(top(), undefined as never))
    expect(standing()).toEqual(['home', 'list', 'detail'])
    expect(log.slice(-4)).toEqual(['picker hide', 'picker unload', 'detail load', 'detail show'])
  })

  it('closes a picker together with the one that it opened for help', async () => {
    const heard: string[] = []
    await done(stack.open(list, {}, (chosen: string) => heard.push(chosen)))
    const search = top()
    await done(stack.open(picker, {}, (area: string) => stack.handBack(search, `near ${area}` as never)))
    log = []
    await done(stack.handBack(top(), 'Sanya' as never))
    expect(heard).toEqual(['near Sanya'])
    expect(log).toEqual(['picker hide', 'list unload', 'picker unload', 'home show'])
  })

  it('lets what lies on top take back before the page, and the page before the app', async () => {
    await done(stack.open(list))
    const asked: string[] = []
    const take = (name: string) => () => asked.push(name) > 0
    top().hooks.back.push(take('page'), take('sheet on the page'))
    stack.systemBack()
    top().hooks.back.pop()
    stack.barBack()
    stack.overlays.push(take('question'))
    stack.systemBack()
    await done()
    expect(asked).toEqual(['sheet on the page', 'page', 'question'])
    expect(standing()).toEqual(['home', 'list'])
  })

  it('leaves the app from a tab, and a lone page the way its bar does', async () => {
    stack.systemBack()
    expect(left).toBe(1)
    await done(stack.relaunch(detail))
    await done(stack.systemBack())
    expect(standing()).toEqual(['home'])
  })

  it('lets a link that comes with the start win over the entry page', async () => {
    stack = new PageStack({ back: () => {}, leaveApp: () => {}, changed: draw })
    stack.relaunch(detail)
    await done(stack.start(home))
    expect(standing()).toEqual(['detail'])
  })

  it('shows a page again when the app comes to the front, unless another was asked for', async () => {
    stack.appShown(false)
    stack.appShown(true)
    expect(log.slice(-2)).toEqual(['home hide', 'home show'])
    stack.appShown(false)
    log = []
    stack.relaunch(detail)
    stack.appShown(true)
    await done()
    expect(log).toEqual(['home unload', 'detail load', 'detail show'])
  })
})
