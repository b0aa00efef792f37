/** Throws the fault later, so that it reaches the window's error handler and the app continues. */
export const report = (fault: unknown) => {
  setTimeout(() => {
    throw fault
  })
}

/** Whether a part failed to render, by the text that Vue's error hooks get, or by its code in release builds. */
export const isRenderFault = (info: string) =>
  /^(setup|render) function$|^component update$|#runtime-(0|1|15)$/.test(info)

/** `rows.map(read)` without the rows that throw. */
export const readRows = <Row, Read>(rows: Row[], read: (row: Row) => Read) =>
  rows.flatMap(row => {
    try {
      return [read(row)]
    } catch (fault) {
      report(fault)
      return []
    }
  })
