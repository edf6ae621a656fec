/** Addresses that belong to the exchange's servers and never open a page. */
export const isApiPath = (path: string) => /^\/(api|frontend-api|sandbox)\//.test(path);

/**
 * Everything without a file's ending that the exchange's servers answer under the website's address: beside the API live
 * news, pictures, films and pages of their own.
 */
export const isAnsweredByApi = (path: string) =>
  isApiPath(path) ||
  /^\/(socket\.io|banners|coins|uploads|videos|artuvo\/press)\//.test(path) ||
  /^\/(sandbox|artuvo\/[\w-]{4,}|home\/vn\/fiat-partner-network)$/.test(path);
