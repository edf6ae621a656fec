import { Directory, File, Paths, UploadType } from 'expo-file-system';
import { cookies } from './cookies';
import type { LocalFile, OnProgress } from './records';

/**
 * `fetch`, for requests that take long. It joins all of a form in memory first, more than a cheap phone has for a film: a
 * form with one file of this device leaves as it is read, and says how far it is.
 */
export function fetchWithProgress(address: string, request: RequestInit, onProgress?: OnProgress): Promise<Response> {
  const form = request.body instanceof FormData ? readForm(request.body) : undefined;
  return form?.file ? sendFile(address, request, { ...form, file: form.file, onProgress }) : fetch(address, request);
}

interface Form {
  /** The name of its field, and the file. */
  file?: [string, LocalFile];
  texts: Record<string, string>;
}

function readForm(body: FormData): Form | undefined {
  const fields = [...(body as unknown as Map<string, string | LocalFile>).entries()];
  const files = fields.filter((field): field is [string, LocalFile] => typeof field[1] !== 'string');
  const isSingle = files.length === 1 && files[0]?.[1].uri !== undefined;
  return isSingle
    ? { file: files[0], texts: Object.fromEntries(fields.filter(field => field !== files[0])) as Form['texts'] }
    : undefined;
}

/** Checked for browsers, where files have none of this, the package's types lack it. */
type Folder = Directory & { exists: boolean; create(): void; delete(): void };
type Original = File & { copy(to: File): Promise<void> };

async function sendFile(
  address: string,
  { method, headers, signal }: RequestInit,
  { file: [fieldName, file], texts, onProgress }: Form & { file: [string, LocalFile]; onProgress?: OnProgress },
) {
  const folder = new Directory(Paths.cache, `sending-${Date.now()}-${Math.random()}`) as Folder;
  try {
    const task = (await underItsName(file, folder)).createUploadTask(address, {
      uploadType: UploadType.MULTIPART,
      httpMethod: method as 'POST',
      // Requests share the phone's cookies; this way of sending knows none.
      headers: { ...(headers as Record<string, string>), Cookie: await cookies.get(address) },
      fieldName,
      mimeType: file.type,
      parameters: texts,
      sessionType: 'foreground',
      signal: signal ?? undefined,
      onProgress: onProgress && (({ bytesSent, totalBytes }) => onProgress(bytesSent / totalBytes)),
    });
    const answer = await task.uploadAsync();
    return new Response(answer.body || null, { status: answer.status, headers: answer.headers });
  } finally {
    if (folder.exists) folder.delete();
  }
}

/**
 * The servers are told the name that a file has on the device, where pickers and cameras call it by a number. People look
 * for the one they know: "contract.pdf".
 */
async function underItsName({ uri, name }: LocalFile, folder: Folder) {
  const file = new File(uri) as Original;
  if (file.name === name) return file;
  const copy = new File(folder, name.replace(/[/\\"\r\n]/g, '_'));
  try {
    folder.create();
    await file.copy(copy);
    return copy;
  } catch {
    return file; // the phone is full: it arrives all the same
  }
}
