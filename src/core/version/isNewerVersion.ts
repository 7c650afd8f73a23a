const partsOf = (version: string | null) =>
  version && /^\d+(\.\d+)*$/.test(version) ? version.split('.').map(Number) : null

/**
 * Compares versions part by part, so that 3.10 is newer than 3.9.9 and as new as 3.10.0. A text
 * that is no version is neither newer nor older than anything.
 */
export function isNewerVersion(version: string | null, than: string | null) {
  const parts = partsOf(version)
  const others = partsOf(than)
  if (!parts || !others) return false
  const differences = [...parts, ...others].map(
    (_, place) => (parts[place] ?? 0) - (others[place] ?? 0),
  )
  return (differences.find((difference) => difference !== 0) ?? 0) > 0
}
