import { File } from 'expo-file-system';

/**
 * A file of this device, as a form takes it. Forms read the bytes when they are sent: a long video is not held in memory
 * while the user still looks at it.
 */
export const localFile = async (uri: string, type: string, name: string): Promise<Blob> =>
  ({ name, type, bytes: async () => new Uint8Array(await new File(uri).arrayBuffer()) }) as unknown as Blob;
