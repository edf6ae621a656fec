/*
 * Turns a request to a chat into the `Content` that a thread stores. `read` brings a multipart
 * form and a plain body with a `file_url` into the same shape, so text and picture are checked in
 * one place.
 */
import type { FastifyRequest } from 'fastify';
import type { Files, Upload } from './files';
import { ownPicture } from './ownPictures';
import { refuse } from './refuse';
import type { Content } from './threads';

const LONGEST = 2000;

/** A message as it is sent to any chat: a text, a picture that was uploaded before, or one that comes along. */
export async function receiveMessage(files: Files, request: FastifyRequest) {
  const { written, upload } = await read(files, request);
  // Spaces alone become an empty text and count as nothing written. The limit holds after
  // trimming: 2,000 letters with a space at either end still pass.
  const text = written.content?.trim();
  if (text && text.length > LONGEST)
    refuse(`A message can have up to ${LONGEST} characters.`, `Tin nhắn có tối đa ${LONGEST} ký tự.`);
  if (!text && !upload) refuse('Write something first.', 'Hãy viết nội dung trước.');
  // An empty text or a lacking picture adds no key at all, instead of one that holds `undefined`.
  const content: Content = {
    ...(text && { content: text }),
    ...(upload && {
      attachment: upload.attachment_full_url,
      attachment_full_url: upload.attachment_full_url,
      attachment_thumb_url: upload.attachment_thumb_url,
    }),
  };
  return { written, content, upload };
}

type Written = Partial<Record<string, string>>;

async function read(files: Files, request: FastifyRequest): Promise<{ written: Written; upload?: Partial<Upload> }> {
  if (request.isMultipart()) {
    const { fields, upload } = await files.receive(request, ['image']);
    return { written: fields, upload };
  }
  const written = request.body as Written;
  const { file_url } = written;
  if (!file_url) return { written };
  const address = ownPicture(files, request, file_url, 'image');
  return { written, upload: { attachment_full_url: address, attachment_thumb_url: address } };
}
