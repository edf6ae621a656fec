/** A file of this device, as a form takes it. */
export const localFile = async (uri: string, type: string, name: string): Promise<Blob> =>
  new File([await (await fetch(uri)).blob()], name, { type });
