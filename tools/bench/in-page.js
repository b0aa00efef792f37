/** Injected into the page before its own scripts, as `window.bench`: measures rendering times and long tasks. */
const times = { blocked: 0 }

/** The end of the current frame. Other timers and messages would queue behind waiting tasks. */
const frameEnd = () =>
  new Promise(resolve => {
    requestAnimationFrame(() => scheduler.postTask(() => resolve(performance.now()), { priority: 'user-blocking' }))
  })

/** Time of the first frame in which the selector matches. */
const drawn = selector =>
  new Promise(resolve => {
    const look = () => {
      if (!document.querySelector(selector)) return
      changes.disconnect()
      resolve(frameEnd())
    }
    const changes = new MutationObserver(look)
    changes.observe(document, { subtree: true, childList: true, attributes: true })
    look()
  })

/** Milliseconds from a tap until each of the selectors matches. */
const tap = async (target, ...selectors) => {
  const from = performance.now()
  const found = Promise.all(selectors.map(drawn))
  document.querySelector(target).click()
  return (await found).map(time => time - from)
}

/** Taps, and marks the begin and end of the page transition for `countFrames`. */
const tapAndFollow = async (target, selector) => {
  await tap(target, selector)
  performance.mark('pages move')
  const moves = [...document.querySelectorAll('.screen')].flatMap(page => page.getAnimations())
  await Promise.all(moves.map(({ finished }) => finished.catch(() => {})))
  performance.mark('pages stand')
}

/** Compressed bytes of the scripts that were loaded before that time. */
const scriptsBefore = time => {
  const sizes = performance
    .getEntriesByType('resource')
    .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= time)
    .map(({ name, encodedBodySize }) => [name, encodedBodySize])
  return [...new Map(sizes).values()].reduce((sum, size) => sum + size, 0)
}

new PerformanceObserver(list => {
  for (const { duration } of list.getEntries()) times.blocked += Math.max(0, duration - 50)
}).observe({ type: 'longtask', buffered: true })

window.bench = { times, drawn, scriptsBefore, tap, tapAndFollow }
