import { extname } from 'node:path';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { isCutOff } from '@/platform/cutOff';
import { kindsOf, type Media, typeOfFile } from '@/platform/fileKinds';
import { files as english } from '@/words/en/files';
import { files as vietnamese } from '@/words/vi/files';
import { withoutMarks } from './languages';
import { missing, refuse } from './refuse';
import { secretCode } from './secrets';
import type { SandboxUser } from './users';

/** The most that each may weigh. Papers are as large as pictures. */
export const MOST_MEGABYTES = { picture: 10, video: 100 };

interface UploadedFile {
  name: string;
  /** What its own first bytes say. */
  type: string;
  content: Buffer;
  /** Ids of those who may open it: its owner, and whom the exchange has told of it. */
  readers: Set<number>;
  /** It stands in what strangers read too, as a picture in an article does. */
  isPublic: boolean;
}

/** What users upload, kept until the sandbox closes. */
export interface Files {
  /** Keeps the file of a form if it is one of these; what else the form holds stands in `fields`. */
  receive(
    request: FastifyRequest,
    takes: readonly Media[],
  ): Promise<{ fields: Record<string, string>; upload: Upload }>;
  /** By its id, or by an address of ours that ends with it; only where it is one of these, if any are named. */
  find(address: string, ...media: Media[]): UploadedFile | undefined;
  /** Whoever hears of a file may open it; without a user everybody may. */
  tell(text: string, userId?: number): void;
}

/** What is answered to every upload. */
export interface Upload {
  filename: string;
  attachment_url: string;
  attachment_full_url: string;
  attachment_thumb_url: string;
}

/** What each file is known by. Nobody guesses it, and hardly another text looks like it. */
const KEY_LENGTH = 24;
const KEYS = new RegExp(`[A-Z2-9]{${KEY_LENGTH},}`, 'g');

/** All that could be one, wherever it begins: what stands around it may be cut off later. */
function* keysIn(text: string) {
  for (const [letters] of text.matchAll(KEYS))
    for (let start = 0; start + KEY_LENGTH <= letters.length; start += 1)
      yield letters.slice(start, start + KEY_LENGTH);
}

const isOneOf = (media: readonly Media[], { type }: Pick<UploadedFile, 'type'>) =>
  kindsOf(media).some(kind => kind.type === type);

function checkKind(file: UploadedFile, takes: readonly Media[]) {
  if (!isOneOf(takes, file)) {
    const names = kindsOf(takes)
      .map(({ name }) => name)
      .join(', ');
    refuse(english.file_not_taken({ names }), vietnamese.file_not_taken({ names }));
  }
  if (isCutOff(file.content, file.type)) refuse(english.file_cut_off, vietnamese.file_cut_off);
  const megabytes = MOST_MEGABYTES[isOneOf(['video'], file) ? 'video' : 'picture'];
  if (file.content.length > megabytes * 1024 * 1024)
    refuse(english.file_too_large({ megabytes }), vietnamese.file_too_large({ megabytes }));
}

export const mayOpen = ({ isPublic, readers }: UploadedFile, user?: SandboxUser) =>
  isPublic || (!!user && readers.has(user.id));

/**
 * Files open for their owner and for whom the exchange tells of them: the partner in a chat, the readers of an article.
 * So that nobody gets at one by its address alone, none can be named to the exchange by those who may not open it.
 */
export function makeFiles(api: FastifyInstance): Files {
  const files = new Map<string, UploadedFile>();
  const namedIn = (text: string) => {
    const found: UploadedFile[] = [];
    for (const key of keysIn(text)) {
      const file = files.get(key);
      if (file) found.push(file);
    }
    return found;
  };
  const checkNamed = (text: string, user?: SandboxUser) => {
    if (!namedIn(text).every(file => mayOpen(file, user)))
      missing("We didn't get this file. Add it again.", 'Chúng tôi không nhận được tệp này. Hãy thêm lại.');
  };
  const tell = (text: string, userId?: number) => {
    for (const file of namedIn(text))
      if (userId === undefined) file.isPublic = true;
      else file.readers.add(userId);
  };

  // As the features will read it.
  api.addHook('preHandler', async ({ body, user }) => {
    if (body) checkNamed(JSON.stringify(body), user);
  });
  api.addHook('onSend', async ({ url, params, query, user }, reply, answer) => {
    const isRecord = String(reply.getHeader('content-type')).includes('json');
    const wasAsked = namedIn(JSON.stringify([params, query])).length > 0;
    const isToldByUs = reply.statusCode === 200 && !wasAsked;
    const isForUsers = !url.startsWith('/sandbox'); // the operator sees all letters
    if (isRecord && isToldByUs && isForUsers && typeof answer === 'string') tell(answer, user?.id);
  });

  return {
    find: (address, ...media) => namedIn(String(address)).find(file => media.length === 0 || isOneOf(media, file)),
    tell,
    async receive(request, takes) {
      const fields: Record<string, string> = {};
      let file: UploadedFile | undefined;
      // The file may stand anywhere among the fields.
      for await (const part of request.parts()) {
        if (part.type === 'file') {
          const content = await part.toBuffer();
          file = {
            name: withoutMarks(part.filename),
            type: typeOfFile(content),
            content,
            readers: new Set(request.user && [request.user.id]),
            isPublic: false,
          };
        } else fields[part.fieldname] = withoutMarks(String(part.value));
      }
      checkNamed(JSON.stringify([fields, file?.name]), request.user);
      if (!file) refuse('Choose a file.', 'Hãy chọn tệp.');
      checkKind(file, takes);
      const key = secretCode(KEY_LENGTH);
      files.set(key, file);
      const address = `/uploads/${files.size}-${key}${extname(file.name).toLowerCase()}`;
      const whole = `${request.protocol}://${request.host}${address}`;
      const upload = { attachment_url: address, attachment_full_url: whole, attachment_thumb_url: whole };
      return { fields, upload: { filename: file.name, ...upload } };
    },
  };
}
