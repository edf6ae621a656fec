/*
 * Sends a form with one film through `fetchWithProgress`, with the cookies and the phone's file
 * system played in memory. Uploads and the removal of the copy's folder are noted in one shared
 * list, so their order can be checked as well. The list is emptied before each test, but the full
 * phone stays full once it is set, so that test has to come last.
 */
import { fetchWithProgress } from './fetchWithProgress';
import { localFile } from './localFile';

/**
 * Jest lifts the mocks above the imports and lets them use outside variables only if their names
 * begin with "mock".
 */
const mockSent: unknown[] = [];
let mockIsFull = false;
jest.mock('./cookies', () => ({ cookies: { get: async () => 'session=1' } }));
jest.mock('expo-file-system', () => ({
  UploadType: { MULTIPART: 1 },
  Paths: { cache: 'file:///cache' },
  Directory: class {
    /**
     * The sender deletes a folder only if it exists, so a deletion is noted only after `create`
     * was called.
     */
    exists = false;
    create() {
      this.exists = true;
    }
    delete() {
      this.exists = false;
      mockSent.push('copy deleted');
    }
  },
  File: class {
    name: string;
    constructor(...path: string[]) {
      this.name = path.join('/').split('/').at(-1) ?? '';
    }
    copy = async () => {
      if (mockIsFull) throw new Error('No space left on device');
    };
    /**
     * Reading the whole film into memory fails, so a film that arrives was not read that way.
     */
    arrayBuffer = () => Promise.reject(new Error('More than the phone can hold'));
    createUploadTask = (address: string, { onProgress, ...options }: { onProgress?(sent: object): void }) => ({
      uploadAsync: async () => {
        onProgress?.({ bytesSent: 25, totalBytes: 100 });
        mockSent.push([this.name, address, options]);
        return { status: 201, body: '{"filename":"film.mp4"}', headers: {} };
      },
    });
  },
}));

/** Node would write the file's record as a text; the form of phones keeps it. */
class PhoneForm extends Map<string, unknown> {
  /**
   * The sender reads the form by its entries, which a map gives back with the file's record
   * untouched.
   */
  append = this.set;
}

beforeEach(() => {
  mockSent.length = 0;
  globalThis.FormData = PhoneForm as unknown as typeof FormData;
});

/** As a phone's gallery gives it: the file itself is called by a number. */
async function sendFilm(onProgress?: (share: number) => void) {
  const body = new FormData();
  body.append('kind', 'proof');
  body.append('file', await localFile('file:///4711.mp4', 'video/mp4', 'film.mp4'));
  return fetchWithProgress('https://exchange.test/uploads', { method: 'POST', body }, onProgress);
}

test('a film leaves as it is read, under its name, with the session of its sender, and says how far it is', async () => {
  const shares: number[] = [];
  const answer = await sendFilm(share => shares.push(share));
  expect(await answer.json()).toEqual({ filename: 'film.mp4' });
  expect(shares).toEqual([0.25]);
  const options = {
    fieldName: 'file',
    mimeType: 'video/mp4',
    parameters: { kind: 'proof' },
    headers: { Cookie: 'session=1' },
  };
  const sent = ['film.mp4', 'https://exchange.test/uploads', expect.objectContaining(options)];
  expect(mockSent).toEqual([sent, 'copy deleted']);
});

test('a phone without room for a copy sends the film all the same', async () => {
  mockIsFull = true;
  await sendFilm();
  // The folder was made before the copying failed, so its deletion still follows in the list; only
  // the upload is looked at here.
  expect(mockSent[0]).toEqual(['4711.mp4', expect.anything(), expect.anything()]);
});
