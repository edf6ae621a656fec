import { getDocumentAsync } from 'expo-document-picker';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { localFile } from './localFile';
import type { FilePicker, PickedFile } from './records';

interface Chosen {
  uri: string;
  fileName?: string | null;
  name?: string;
  mimeType?: string;
  fileSize?: number;
  size?: number;
}

async function toPicked({ uri, mimeType, ...chosen }: Chosen): Promise<PickedFile> {
  const name = chosen.name ?? chosen.fileName ?? uri.split('/').at(-1) ?? 'file';
  const type = mimeType ?? 'application/octet-stream';
  return {
    name,
    type,
    size: chosen.size ?? chosen.fileSize ?? 0,
    address: uri,
    part: await localFile(uri, type, name),
  };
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
    return Promise.all((assets ?? []).map(toPicked));
  },
};
