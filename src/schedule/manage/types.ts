/**
 * Selects list, texts and route parameter wherever the two kinds share code.
 */
export type ContentType = 'medications' | 'appointments'
