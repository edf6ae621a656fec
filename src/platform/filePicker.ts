import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import type { FilePicker, PickedFile } from './records';

interface Chosen {
  uri: string;
  fileName?: string | null;
  name?: string;
  mimeType?: string;
  fileSize?: number;
  size?: number;
}

function toPicked({ uri, mimeType, ...chosen }: Chosen): PickedFile {
  const name = chosen.name ?? chosen.fileName ?? uri.split('/').at(-1) ?? 'file';
  const type = mimeType ?? 'application/octet-stream';
  // Forms read the bytes when they are sent: a long video is not held in memory while the user still looks at it.
  const part = { name, type, bytes: async () => new Uint8Array(await new File(uri).arrayBuffer()) } as unknown as Blob;
  return { name, type, size: chosen.size ?? chosen.fileSize ?? 0, address: uri, part };
}

export const { pickFiles }: FilePicker = {
  async pickFiles(from, { several = false } = {}) {
    const { assets } =
      from === 'documents'
        ? await getDocumentAsync({ multiple: several })
        : from === 'camera'
          ? await launchCameraAsync({ mediaTypes: ['images'], quality: 0.8 })
          : await launchImageLibraryAsync({
              mediaTypes: [from],
              allowsMultipleSelection: several,
              quality: 0.8, // a photo of 10 MB says no more than one of 2
            });
    return (assets ?? []).map(toPicked);
  },
};
