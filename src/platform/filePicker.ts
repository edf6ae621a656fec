import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { localFile } from './localFile';
import type { FilePicker, PickedFile } from './records';

interface Chosen {
  uri: string;
  fileName?: string | null;
  name?: string;
  mimeType?: string;
  fileSize?: number;
  size?: number;
  exif?: Record<string, unknown> | null;
}

async function toPicked({ uri, mimeType, exif, ...chosen }: Chosen): Promise<PickedFile> {
  const name = chosen.name ?? chosen.fileName ?? uri.split('/').at(-1) ?? 'file';
  const type = mimeType ?? 'application/octet-stream';
  return {
    name,
    type,
    size: chosen.size ?? chosen.fileSize ?? 0,
    address: uri,
    part: await localFile(uri, type, name),
    light: exif?.BrightnessValue === undefined ? undefined : Number(exif.BrightnessValue),
  };
}

/** iPhones don't ask for the camera by themselves. */
async function openCamera(media: 'images' | 'videos') {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new Error('The user keeps the camera to themselves.');
  return launchCameraAsync({ mediaTypes: [media], quality: 0.8, exif: true });
}

export const { pickFiles, forgetFile }: FilePicker = {
  async pickFiles(from, { several = false } = {}) {
    const { assets } =
      from === 'documents'
        ? await getDocumentAsync({ multiple: several })
        : from === 'camera' || from === 'film'
          ? await openCamera(from === 'film' ? 'videos' : 'images')
          : await launchImageLibraryAsync({
              mediaTypes: [from],
              allowsMultipleSelection: several,
              quality: 0.8, // a photo of 10 MB says no more than one of 2
            });
    return Promise.all((assets ?? []).map(toPicked));
  },
  // Whatever was chosen or taken lies in the app's own cache, as a copy.
  forgetFile({ address }) {
    // Checked for browsers, where files have neither, the package's types lack both.
    const copy = new File(address) as unknown as { exists: boolean; delete(): void };
    if (copy.exists) copy.delete();
  },
};
