/*
 * Takes one upload through, then offers four files that must be refused, each for another reason.
 * At the end the first file still has to be shown, and the server may have seen a single POST.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fileUploadFeature } from '@/core/file-upload';
import * as filePicker from '@/platform/filePicker';
import * as pictures from '@/platform/pictures';
import type { PickedFile } from '@/platform/records';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { FileUpload } from './FileUpload';

const picture = { name: 'me.png', type: 'image/png', size: 9, address: 'blob:me', part: new Blob() };

/**
 * Replaces the picker's answer before the press, so each call offers the good picture with just
 * the given fields changed.
 */
function choose(file: Partial<PickedFile>) {
  jest.spyOn(filePicker, 'pickFiles').mockResolvedValue([{ ...picture, ...file }]);
  fireEvent.press(screen.getByTestId('file'));
}

test('a file that nobody could open never leaves, and the one before stays', async () => {
  server.answers('/api/v1/files', { filename: 'me.png' }, { method: 'POST' });
  const onUploadSuccess = jest.fn();
  renderApp(<FileUpload testID="file" megabytes={2} onUploadSuccess={onUploadSuccess} />, fileUploadFeature);
  choose({});
  await waitFor(() => expect(onUploadSuccess).toHaveBeenCalled());

  choose({ name: 'notes.png', type: 'application/octet-stream' });
  await screen.findByText("We can't open this file. Choose one of these: JPG, PNG, WEBP.");
  // 3 * 1024 * 1024 bytes are 3 MB, above the 2 MB that the component was given; the type stays a
  // good one, so only the size can be the reason.
  choose({ name: 'large.png', size: 3 * 1024 * 1024 });
  await screen.findByText('This file is too large. Choose one of up to 2 MB.');
  // Name, type and size pass here; what fails is reading the picture itself.
  jest.spyOn(pictures, 'lookAtPicture').mockResolvedValue(undefined);
  choose({ name: 'broken.png' });
  await screen.findByText(/^We can't open this file/);
  jest.spyOn(pictures, 'lookAtPicture').mockResolvedValue({ width: 900, height: 600, isDark: false, isCutOff: true });
  choose({ name: 'half.png' });
  await screen.findByText(/^Part of this picture is missing/);

  expect(screen.getByText('me.png')).toBeOnTheScreen();
  expect(server.requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});
