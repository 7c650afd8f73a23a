/** An answer that comes when the test gives it. */
export function lateAnswer<Given = void>() {
  let give: (given: Given) => void = () => {}
  const answer = new Promise<Given>((resolve) => (give = resolve))
  return { answer, give }
}
