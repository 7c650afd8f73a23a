import { Spinner } from './Spinner'

export const ScreenLoading = () => <Spinner />
