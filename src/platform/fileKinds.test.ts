/*
 * Checks that a file's type is told by its first bytes, and that look-alikes such as music in an
 * MP4 container or sound in RIFF stay unknown.
 */
import { typeOfFile } from './fileKinds';

test.each([
  ['\xff\xd8\xff\xe1\x1c\x45Exif', 'image/jpeg'],
  ['RIFF\x24\0\0\0WEBPVP8 ', 'image/webp'],
  ['\0\0\0\x24ftypheic\0\0\0\0', 'image/heic'],
  ['\0\0\0\x14ftypqt  \0\0\0\0', 'video/quicktime'],
  ['\0\0\0\x1cftyp3gp4\0\0\x03\0', 'video/mp4'],
  ['\0\0\0\x1cftypM4A \0\0\0\0', 'application/octet-stream'], // music
  ['RIFF\x24\0\0\0WAVEfmt ', 'application/octet-stream'],
  ['<svg xmlns="http', 'application/octet-stream'], // can run as a page
  ['MZ\x90\0\x03', 'application/octet-stream'],
  ['', 'application/octet-stream'],
])('a file that begins with %j is %s', (beginning, type) => {
  // In latin1 each character becomes one byte; UTF-8 would turn "\xff" into two.
  expect(typeOfFile(Buffer.from(beginning, 'latin1'))).toBe(type);
});
