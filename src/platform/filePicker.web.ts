import type { FilePicker } from './records';

const kinds = { images: 'image/*', camera: 'image/*', videos: 'video/*', documents: '' };

export const { pickFiles }: FilePicker = {
  pickFiles(from, { several = false } = {}) {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = kinds[from];
    input.multiple = several;
    if (from === 'camera') input.setAttribute('capture', 'environment');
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
};
