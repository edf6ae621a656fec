/** Addresses that belong to the exchange's servers and never open a page. */
export const isApiPath = (path: string) => /^\/(api|frontend-api|sandbox)\//.test(path);
