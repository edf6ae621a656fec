/*
 * Takes a file from a signed-in user at several upload addresses, holds it in memory and answers
 * with the address where it can be fetched. Uploading and fetching share one map keyed by a
 * generated id. Fetching asks for no session: the id in the address is enough.
 */
import { extname } from 'node:path';
import { Refusal, type SandboxFeature, signedIn } from './core/sandbox';

const PATHS = ['/api/v1/files', '/api/v1/uploaded_documents', '/api/v1/mission_offer_applications', '/api/v1/videos'];
/** A browser shows these; anything else is saved, so that nobody's file can run as a page of the exchange. */
const SHOWN = /^(image\/(png|jpeg|gif|webp)|video\/|application\/pdf)/;

/** Keeps what users send until the sandbox closes. */
export const uploads: SandboxFeature = ({ api, random }) => {
  const files = new Map<string, { name: string; type: string; content: Buffer }>();

  for (const path of PATHS)
    api.post(path, async request => {
      signedIn(request);
      const file = await request.file();
      if (!file) throw new Refusal(422, 'Please choose a file.');
      // Nothing is ever taken out of the map, so the count goes up: a first "Paper.PNG" becomes
      // "1-", twelve random characters and ".png". Two uploads under way together may read the
      // same count; the random part still tells them apart.
      const id = `${files.size + 1}-${random.code(12)}${extname(file.filename).toLowerCase()}`;
      files.set(id, { name: file.filename, type: file.mimetype, content: await file.toBuffer() });
      const address = `/uploads/${id}`;
      const whole = `${request.protocol}://${request.host}${address}`;
      return {
        filename: file.filename,
        attachment_url: address,
        attachment_full_url: whole,
        attachment_thumb_url: whole,
      };
    });

  api.get<{ Params: { id: string } }>('/uploads/:id', async (request, reply) => {
    const file = files.get(request.params.id);
    if (!file) throw new Refusal(404, 'There is no such file.');
    const place = SHOWN.test(file.type) ? 'inline' : 'attachment';
    // Header values can't carry every letter, so the name goes percent-encoded, as the filename*
    // form expects.
    return reply
      .header('content-disposition', `${place}; filename*=UTF-8''${encodeURIComponent(file.name)}`)
      .header('x-content-type-options', 'nosniff')
      .type(file.type)
      .send(file.content);
  });
};
