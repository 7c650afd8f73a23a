/** A cancer type as the backend offers it; profiles hold its id. */
export type CancerTypeRecord = { id: string; value: string }

export type CancerTypesState = { list: CancerTypeRecord[] }
export type WithCancerTypes = { cancerTypes: CancerTypesState }
