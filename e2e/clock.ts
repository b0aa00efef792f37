/**
 * Stories run at the same moment whenever somebody starts them. `MOMENT='2028-02-29 23:20' npm test pay` sets another one.
 * Only `Date` is shifted: timers and the clock itself run as usual.
 */
const usualMoment = '2027-01-13 09:00'

const moment = new Date(process.env.MOMENT || usualMoment)
if (Number.isNaN(+moment)) throw new Error(`MOMENT is no date: ${process.env.MOMENT}`)

/** In milliseconds. */
export const clockShift = +moment - Date.now()

/** Also runs in the browser, so it uses nothing from this file. */
export const shiftDate = (shift: number) => {
  const real = Date
  const now = () => real.now() + shift
  globalThis.Date = new Proxy(real, {
    apply: () => new real(now()).toString(),
    construct: (_, values, self) => Reflect.construct(real, values.length ? values : [now()], self) as Date,
    get: (_, key) => (key === 'now' ? now : (Reflect.get(real, key) as unknown)),
  })
}

shiftDate(clockShift)
