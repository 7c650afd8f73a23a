export const median = (values: number[]) =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)]

export const printHeading = (heading: string) => console.log(`\n${heading}`)

export const printFigure = (figure: number, meaning: string) =>
  console.log(`${Math.round(figure)}`.padStart(7), meaning)
