/** Lets a fault reach the window, where it is noticed, while the app goes on. */
export const report = (fault: unknown) => {
  setTimeout(() => {
    throw fault
  })
}

/** By Vue's word for the place where something threw, or by its number in a release: whether a part was not drawn. */
export const isRenderFault = (place: string) =>
  /^(setup|render) function$|^component update$|#runtime-(0|1|15)$/.test(place)

/** `rows.map(read)` without the rows that cannot be read. */
export const readRows = <Row, Read>(rows: Row[], read: (row: Row) => Read) =>
  rows.flatMap(row => {
    try {
      return [read(row)]
    } catch (fault) {
      report(fault)
      return []
    }
  })
