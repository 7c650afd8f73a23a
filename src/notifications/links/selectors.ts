import type { WithBranch } from './types'

export const getIsBranchAllowedToNavigate = ({ branch }: WithBranch) => branch.allowedToNavigate
export const getRouteToNavigateTo = ({ branch }: WithBranch) => branch.route
export const getLinkParameter = ({ branch }: WithBranch) => branch.parameter
export const getFallbackRouteToNavigateTo = ({ branch }: WithBranch) => branch.fallbackRoute
