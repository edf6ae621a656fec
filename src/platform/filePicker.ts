import { getDocumentAsync } from 'expo-document-picker';
import { File, FileMode } from 'expo-file-system';
import {
  getPendingResultAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { BEGINNING, typeOfFile } from './fileKinds';
import { localFile } from './localFile';
import type { FilePicker, PickedFile } from './records';
import { isAndroid } from './target';

interface Chosen {
  uri: string;
  fileName?: string | null;
  name?: string;
  fileSize?: number;
  size?: number;
  exif?: Record<string, unknown> | null;
}

/** Checked for browsers, where files have none of this, the package's types lack it. */
interface LocalCopy {
  exists: boolean;
  delete(): void;
  open(mode: FileMode): { readBytes(length: number): Uint8Array; close(): void };
}
const copyAt = (uri: string) => new File(uri) as unknown as LocalCopy;

/** Films are large: no more is read of them than what tells their kind. */
function typeOf(uri: string) {
  const file = copyAt(uri).open(FileMode.ReadOnly);
  try {
    return typeOfFile(file.readBytes(BEGINNING));
  } finally {
    file.close();
  }
}

async function toPicked({ uri, exif, ...chosen }: Chosen): Promise<PickedFile> {
  const name = chosen.name ?? chosen.fileName ?? uri.split('/').at(-1) ?? 'file';
  const type = typeOf(uri);
  return {
    name,
    type,
    size: chosen.size ?? chosen.fileSize ?? 0,
    address: uri,
    part: await localFile(uri, type, name),
    light: exif?.BrightnessValue === undefined ? undefined : Number(exif.BrightnessValue),
  };
}

/**
 * Cheap Androids end the app while the camera is open, and keep what was taken. Whoever then presses the same button again
 * gets it.
 */
async function takenBeforeTheEnd(media: 'images' | 'videos') {
  const kept = isAndroid ? await getPendingResultAsync() : null;
  const isWanted = kept && 'assets' in kept && kept.assets?.[0]?.type === (media === 'images' ? 'image' : 'video');
  return isWanted ? kept : undefined;
}

/** iPhones don't ask for the camera by themselves. */
async function openCamera(media: 'images' | 'videos') {
  const taken = await takenBeforeTheEnd(media);
  if (taken) return taken;
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new Error('The user keeps the camera to themselves.');
  return launchCameraAsync({ mediaTypes: [media], quality: 0.8, exif: true });
}

export const { pickFiles, forgetFile }: FilePicker = {
  async pickFiles(from, { several = false, types } = {}) {
    const { assets } =
      from === 'documents'
        ? await getDocumentAsync({ multiple: several, type: types })
        : from === 'camera' || from === 'film'
          ? await openCamera(from === 'film' ? 'videos' : 'images')
          : await launchImageLibraryAsync({
              mediaTypes: [from],
              allowsMultipleSelection: several,
              quality: 0.8, // a photo of 10 MB says no more than one of 2
              // iPhones keep pictures in a form that other people's browsers can't show.
              preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
            });
    return Promise.all((assets ?? []).map(toPicked));
  },
  // Whatever was chosen or taken lies in the app's own cache, as a copy.
  forgetFile({ address }) {
    const copy = copyAt(address);
    if (copy.exists) copy.delete();
  },
};
