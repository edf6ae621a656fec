import { extname } from 'node:path';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { withoutMarks } from './languages';
import { missing, refuse } from './refuse';
import { secretCode } from './secrets';
import type { SandboxUser } from './users';

interface UploadedFile {
  name: string;
  type: string;
  content: Buffer;
  /** Ids of those who may open it: its owner, and whom the exchange has told of it. */
  readers: Set<number>;
  /** It stands in what strangers read too, as a picture in an article does. */
  isPublic: boolean;
}

/** What users upload, kept until the sandbox closes. */
export interface Files {
  /** Keeps the file of a form; what else the form holds stands in `fields`. */
  receive(request: FastifyRequest): Promise<{ fields: Record<string, string>; upload: Upload }>;
  /** By its id, or by an address of ours that ends with it. */
  find(address: string): UploadedFile | undefined;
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
const KEY = new RegExp(`\\b[A-Z2-9]{${KEY_LENGTH}}\\b`, 'g');

export const mayOpen = ({ isPublic, readers }: UploadedFile, user?: SandboxUser) =>
  isPublic || (!!user && readers.has(user.id));

/**
 * Files open for their owner and for whom the exchange tells of them: the partner in a chat, the readers of an article.
 * So that nobody gets at one by its address alone, none can be named to the exchange by those who may not open it.
 */
export function makeFiles(api: FastifyInstance): Files {
  const files = new Map<string, UploadedFile>();
  const namedIn = (text: string) => (text.match(KEY) ?? []).flatMap(key => files.get(key) ?? []);
  const checkNamed = (text: string, user?: SandboxUser) => {
    if (!namedIn(text).every(file => mayOpen(file, user)))
      missing("We didn't get this file. Add it again.", 'Chúng tôi không nhận được tệp này. Hãy thêm lại.');
  };
  const tell = (text: string, userId?: number) => {
    for (const file of namedIn(text))
      if (userId === undefined) file.isPublic = true;
      else file.readers.add(userId);
  };

  api.addHook('preValidation', async ({ body, user }) => {
    if (body) checkNamed(JSON.stringify(body), user);
  });
  api.addHook('onSend', async ({ url, user }, reply, answer) => {
    const isRecord = String(reply.getHeader('content-type')).includes('json');
    const isToldByUs = reply.statusCode === 200 && !KEY_IN_ADDRESS.test(url); // and was not in the question
    const isForUsers = !url.startsWith('/sandbox'); // the operator sees all letters
    if (isRecord && isToldByUs && isForUsers && typeof answer === 'string') tell(answer, user?.id);
  });

  return {
    find: address => namedIn(address)[0],
    tell,
    async receive(request) {
      const fields: Record<string, string> = {};
      let file: UploadedFile | undefined;
      // The file may stand anywhere among the fields.
      for await (const part of request.parts()) {
        if (part.type === 'file')
          file = {
            name: withoutMarks(part.filename),
            type: part.mimetype,
            content: await part.toBuffer(),
            readers: new Set(request.user && [request.user.id]),
            isPublic: false,
          };
        else fields[part.fieldname] = withoutMarks(String(part.value));
      }
      checkNamed(JSON.stringify(fields), request.user);
      if (!file) refuse('Choose a file.', 'Hãy chọn tệp.');
      const key = secretCode(KEY_LENGTH);
      files.set(key, file);
      const address = `/uploads/${files.size}-${key}${extname(file.name).toLowerCase()}`;
      const whole = `${request.protocol}://${request.host}${address}`;
      const upload = { attachment_url: address, attachment_full_url: whole, attachment_thumb_url: whole };
      return { fields, upload: { filename: file.name, ...upload } };
    },
  };
}

/** Without a place to go on from, so that it can be asked again and again. */
const KEY_IN_ADDRESS = new RegExp(KEY.source);
