import { exampleFile } from '../../sandbox/exampleFiles';
import { isCutOff } from './cutOff';

// A preview with an end of its own stands in the JPG's second part; its picture has a stuffed and a restarting mark.
const jpg = '\xff\xd8\xff\xe1\0\x06\xff\xd8\xff\xd9\xff\xda\0\x03\x01pic\xff\0ture\xff\xd0pic\xff\xd9';
const png = exampleFile('photo.png').buffer.toString('latin1');
const webp = 'RIFF\x0c\0\0\0WEBPVP8 pict';

test.each([
  ['image/jpeg', jpg],
  ['image/png', png],
  ['image/webp', webp],
])('%s: a picture is whole with anything behind it, and not without its last byte', (type, picture) => {
  const look = (text: string) => isCutOff(Buffer.from(text, 'latin1'), type);
  expect(['', '\n', 'ftypmp4'].map(more => look(picture + more))).toEqual([false, false, false]);
  expect(look(picture.slice(0, -1))).toBe(true);
  expect(look(picture.slice(0, picture.length / 2))).toBe(true);
});
