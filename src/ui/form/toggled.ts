/** A choice of several, without the id when it held it, else with the id at its end. */
export const toggled = <Id>(ids: readonly Id[], id: Id) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]
