import { fetchWithProgress } from './fetchWithProgress';
import { localFile } from './localFile';

const mockSent: unknown[] = [];
jest.mock('./cookies', () => ({ cookies: { get: async () => 'session=1' } }));
jest.mock('expo-file-system', () => ({
  UploadType: { MULTIPART: 1 },
  File: class {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    arrayBuffer = () => Promise.reject(new Error('More than the phone can hold'));
    createUploadTask = (address: string, { onProgress, ...options }: { onProgress(sent: object): void }) => ({
      uploadAsync: async () => {
        onProgress({ bytesSent: 25, totalBytes: 100 });
        mockSent.push([this.uri, address, options]);
        return { status: 201, body: '{"filename":"film.mp4"}', headers: {} };
      },
    });
  },
}));

/** Node would write the file's record as a text; the form of phones keeps it. */
class PhoneForm extends Map<string, unknown> {
  append = this.set;
}

test('a film leaves as it is read, with the session of its sender, and says how far it is', async () => {
  globalThis.FormData = PhoneForm as unknown as typeof FormData;
  const body = new FormData();
  body.append('kind', 'proof');
  body.append('file', await localFile('file:///film.mp4', 'video/mp4', 'film.mp4'));
  const shares: number[] = [];
  const answer = await fetchWithProgress('https://exchange.test/uploads', { method: 'POST', body }, share =>
    shares.push(share),
  );
  expect(await answer.json()).toEqual({ filename: 'film.mp4' });
  expect(shares).toEqual([0.25]);
  const options = {
    fieldName: 'file',
    mimeType: 'video/mp4',
    parameters: { kind: 'proof' },
    headers: { Cookie: 'session=1' },
  };
  expect(mockSent).toEqual([['file:///film.mp4', 'https://exchange.test/uploads', expect.objectContaining(options)]]);
});
