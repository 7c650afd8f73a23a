/** A browser reads out what has the role of an alert. */
export const announce: (text: string) => void = () => {}
