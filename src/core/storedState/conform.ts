import { isRecord } from '../reading/readers'

function kindOf(value: unknown) {
  if (value === null) return 'null'
  return Array.isArray(value) ? 'list' : typeof value
}

/** `null` and `false` stand for "nothing yet", and tell nothing of what comes in their place. */
const tellsNoKind = (model: unknown) => model === undefined || model === null || model === false

/**
 * Takes over a value from outside. What is missing in it, or is of another kind than in the model,
 * is replaced by the model's. Records are compared field by field; the entries of lists are not.
 */
export function conform(value: unknown, model: unknown): unknown {
  if (value === undefined) return model
  if (tellsNoKind(model)) return value
  if (kindOf(value) !== kindOf(model)) return model
  if (!isRecord(value) || !isRecord(model)) return value
  const fields = Object.keys(model).map((name) => [name, conform(value[name], model[name])])
  return { ...value, ...Object.fromEntries(fields) }
}
