/*
 * Lets the user choose files through an input element that is never put into the page, and tells
 * each one's type by its first bytes. Each picked file gets an object URL, which keeps it
 * available until `forgetFile` revokes it.
 */
import { BEGINNING, typeOfFile } from './fileKinds';
import type { FilePicker, PickedFile } from './records';

const kinds = { images: 'image/*', camera: 'image/*', film: 'video/*', videos: 'video/*', documents: '' };

const toPicked = async (file: File): Promise<PickedFile> => ({
  name: file.name,
  type: typeOfFile(new Uint8Array(await file.slice(0, BEGINNING).arrayBuffer())),
  size: file.size,
  address: URL.createObjectURL(file),
  part: file,
});

export const { pickFiles, forgetFile }: FilePicker = {
  pickFiles(from, { several = false, types = [] } = {}) {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = kinds[from] || types.join();
    input.multiple = several;
    if (from === 'camera' || from === 'film') input.setAttribute('capture', 'environment');
    return new Promise((resolve, reject) => {
      // Closing the dialog without a choice brings no change event; without this the promise would
      // stay open.
      input.addEventListener('cancel', () => resolve([]));
      input.addEventListener('change', () => Promise.all([...(input.files ?? [])].map(toPicked)).then(resolve, reject));
      input.click();
    });
  },
  forgetFile({ address }) {
    URL.revokeObjectURL(address);
  },
};
