import { File } from 'expo-file-system';

/** A file of this device, as a form takes it: a `LocalFile`. */
export const localFile = async (uri: string, type: string, name: string): Promise<Blob> =>
  ({ uri, type, name, bytes: async () => new Uint8Array(await new File(uri).arrayBuffer()) }) as unknown as Blob;
