import { beforeEach, describe, expect, it } from 'vitest'
import { PageStack, type LivePage, type AnyPage } from './page-stack'

const home: AnyPage = { address: 'home', tab: true }
const orders: AnyPage = { address: 'orders', tab: true }
const [list, detail, picker] = ['list', 'detail', 'picker'].map(address => ({ address })) as [AnyPage, AnyPage, AnyPage]

let stack: PageStack
let log: string[]
let left = 0

/** Mounts new pages, as the host would. */
const mountNew = () => {
  for (const page of stack.alive.filter(page => !page.loaded)) {
    const name = page.row.address
    log.push(`${name} load`)
    page.hooks.show.push(resumed => log.push(`${name} ${resumed ? 'resumed' : 'show'}`))
    page.hooks.hide.push(() => log.push(`${name} hide`))
    page.hooks.unload.push(() => log.push(`${name} unload`))
    stack.loaded(page)
  }
}

const applied = async (...asked: unknown[]) => {
  await Promise.resolve()
  return asked
}
const openAddresses = () => stack.pages.map(page => page.row.address)
const top = () => stack.top as LivePage

beforeEach(async () => {
  log = []
  left = 0
  stack = new PageStack({
    back: () => stack.switchTab(home),
    leaveApp: () => {
      left++
    },
    changed: mountNew,
  })
  await applied(stack.start(home))
})

describe('the page stack', () => {
  it('calls the hooks of pages in order', async () => {
    await applied(stack.open(list))
    await applied(stack.back())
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

  it('navigates after the current event handler', async () => {
    stack.open(list)
    expect(openAddresses()).toEqual(['home'])
    await applied()
    expect(openAddresses()).toEqual(['home', 'list'])
  })

  it.each<[string, () => unknown, string[]]>([
    ['open adds a page', () => stack.open(detail), ['home', 'list', 'detail']],
    ['open refuses tab pages', () => stack.open(orders), ['home', 'list']],
    ['redirect replaces the top page', () => stack.redirect(detail), ['home', 'detail']],
    ['relaunch closes everything', () => stack.relaunch(detail), ['detail']],
    ['switchTab closes the pages above the tabs', () => stack.switchTab(orders), ['orders']],
    ['switchTab refuses other pages', () => stack.switchTab(detail), ['home', 'list']],
    ['back keeps the bottom page', () => stack.back(9), ['home']],
  ])('%s', async (_, go, expected) => {
    await applied(stack.open(list))
    await applied(go())
    expect(openAddresses()).toEqual(expected)
  })

  it('keeps tabs mounted, but creates a replaced one again', async () => {
    await applied(stack.switchTab(orders))
    await applied(stack.switchTab(home))
    expect(log.filter(line => line === 'home load')).toHaveLength(1)
    await applied(stack.redirect(detail))
    expect(openAddresses()).toEqual(['detail'])
    await applied(stack.switchTab(home))
    expect(log.filter(line => line === 'home load')).toHaveLength(2)
    await applied(stack.switchTab(orders))
    expect(log.filter(line => line === 'orders load')).toHaveLength(1)
  })

  it('passes a choice to the opener, stores it and closes the picker, in this order', async () => {
    const heard: unknown[] = []
    const hear = (who: string) => (chosen: string) => heard.push([who, chosen, openAddresses().at(-1)])
    await applied(stack.open(list))
    await applied(stack.open({ ...picker, stores: { set: hear('stored') } }, {}, hear('opener')))
    const closing = top()
    await applied(stack.handBack(closing, 'Tuesday' as never))
    stack.handBack(closing, 'Wednesday' as never)
    expect(heard).toEqual([
      ['opener', 'Tuesday', 'picker'],
      ['stored', 'Tuesday', 'picker'],
    ])
    expect(openAddresses()).toEqual(['home', 'list'])
  })

  it('keeps a page that the opener opens on a choice', async () => {
    await applied(stack.open(list))
    await applied(stack.open(picker, {}, () => stack.open(detail)))
    await applied(stack.handBack(top(), undefined as never))
    expect(openAddresses()).toEqual(['home', 'list', 'detail'])
    expect(log.slice(-4)).toEqual(['picker hide', 'picker unload', 'detail load', 'detail show'])
  })

  it('closes a picker together with the picker that it opened', async () => {
    const heard: string[] = []
    await applied(stack.open(list, {}, (chosen: string) => heard.push(chosen)))
    const search = top()
    await applied(stack.open(picker, {}, (area: string) => stack.handBack(search, `near ${area}` as never)))
    log = []
    await applied(stack.handBack(top(), 'Sanya' as never))
    expect(heard).toEqual(['near Sanya'])
    expect(log).toEqual(['picker hide', 'list unload', 'picker unload', 'home show'])
  })

  it('lets overlays handle back first, then the page, then the app', async () => {
    await applied(stack.open(list))
    const asked: string[] = []
    const take = (name: string) => () => asked.push(name) > 0
    top().hooks.back.push(take('page'), take('sheet on the page'))
    stack.systemBack()
    top().hooks.back.pop()
    stack.barBack()
    stack.overlays.push(take('question'))
    stack.systemBack()
    await applied()
    expect(asked).toEqual(['sheet on the page', 'page', 'question'])
    expect(openAddresses()).toEqual(['home', 'list'])
  })

  it('leaves the app from a tab, and a single page like its title bar does', async () => {
    stack.systemBack()
    expect(left).toBe(1)
    await applied(stack.relaunch(detail))
    await applied(stack.systemBack())
    expect(openAddresses()).toEqual(['home'])
  })

  it('opens the link that launched the app instead of the entry page', async () => {
    stack = new PageStack({ back: () => {}, leaveApp: () => {}, changed: mountNew })
    stack.relaunch(detail)
    await applied(stack.start(home))
    expect(openAddresses()).toEqual(['detail'])
  })

  it('shows the page again when the app returns to the foreground, unless another one is opening', async () => {
    stack.appShown(false)
    stack.appShown(true)
    expect(log.slice(-2)).toEqual(['home hide', 'home resumed'])
    stack.showAgain()
    expect(log.at(-1)).toBe('home resumed')
    stack.appShown(false)
    log = []
    stack.relaunch(detail)
    stack.appShown(true)
    await applied()
    expect(log).toEqual(['home unload', 'detail load', 'detail show'])
  })
})
