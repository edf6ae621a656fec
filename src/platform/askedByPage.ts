/** A phone has no page around the app that could ask before it. */
export const askedByPage = async (
  _method: string,
  _address: string,
  _end: AbortSignal,
): Promise<Response | undefined> => undefined;
