// Text fields take these as their `transform`.

export const formatToAlphanumeric = (text: string) => text.replace(/[^A-Za-z0-9]/g, '')

export const formatToAlphanumericWithSymbols = (text: string) =>
  text.replace(/[^A-Za-z0-9\s.,‘’'?!/()@&+-]/g, '')

export const formatToDecimalsOnly = (text: string) => text.replace(/[^0-9]/g, '')

/** For addresses and codes, behind which keyboards put a blank when they suggest them. */
export const formatWithoutBlanks = (text: string) => text.replace(/\s/g, '')

/** Some keyboards have a comma for their decimal point. */
export const formatComa = (text: string) => text.replace(',', '.')

/** "WITH_FOOD" gives "With food". */
export function formatToSentenceCase(text: string) {
  const words = text.toLowerCase().replaceAll('_', ' ')
  return words.charAt(0).toUpperCase() + words.slice(1)
}
