import type { FilePicker } from './records';

const kinds = { images: 'image/*', camera: 'image/*', film: 'video/*', videos: 'video/*', documents: '' };

export const { pickFiles, forgetFile }: FilePicker = {
  pickFiles(from, { several = false } = {}) {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = kinds[from];
    input.multiple = several;
    if (from === 'camera' || from === 'film') input.setAttribute('capture', 'environment');
    return new Promise(resolve => {
      input.addEventListener('cancel', () => resolve([]));
      input.addEventListener('change', () =>
        resolve(
          [...(input.files ?? [])].map(file => ({
            name: file.name,
            type: file.type,
            size: file.size,
            address: URL.createObjectURL(file),
            part: file,
          })),
        ),
      );
      input.click();
    });
  },
  forgetFile({ address }) {
    URL.revokeObjectURL(address);
  },
};
