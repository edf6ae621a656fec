import { extname } from 'node:path';
import type { FastifyRequest } from 'fastify';
import { withoutMarks } from './languages';
import type { Random } from './random';
import { refuse } from './refuse';

interface UploadedFile {
  name: string;
  type: string;
  content: Buffer;
}

/** What users upload, kept until the sandbox closes. */
export interface Files {
  /** Keeps the file of a form; what else the form holds stands in `fields`. */
  receive(request: FastifyRequest): Promise<{ fields: Record<string, string>; upload: Upload }>;
  find(id: string): UploadedFile | undefined;
}

/** What is answered to every upload. */
export interface Upload {
  filename: string;
  attachment_url: string;
  attachment_full_url: string;
  attachment_thumb_url: string;
}

export function makeFiles(random: Random): Files {
  const files = new Map<string, UploadedFile>();
  return {
    find: id => files.get(id),
    async receive(request) {
      const fields: Record<string, string> = {};
      let file: UploadedFile | undefined;
      // The file may stand anywhere among the fields.
      for await (const part of request.parts()) {
        if (part.type === 'file')
          file = { name: withoutMarks(part.filename), type: part.mimetype, content: await part.toBuffer() };
        else fields[part.fieldname] = withoutMarks(String(part.value));
      }
      if (!file) refuse('Choose a file.', 'Hãy chọn tệp.');
      const id = `${files.size + 1}-${random.code(12)}${extname(file.name).toLowerCase()}`;
      files.set(id, file);
      const address = `/uploads/${id}`;
      const whole = `${request.protocol}://${request.host}${address}`;
      const upload = { attachment_url: address, attachment_full_url: whole, attachment_thumb_url: whole };
      return { fields, upload: { filename: file.name, ...upload } };
    },
  };
}
