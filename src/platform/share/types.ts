export type SharedText = { title: string; subject: string; message: string }
