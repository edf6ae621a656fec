import { mayOpen } from '../core/files';
import { missing } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { instructions } from '../verification/instructions';

const PATHS = ['/api/v1/files', '/api/v1/uploaded_documents', '/api/v1/videos'];
/** A browser shows these; anything else is saved, so that nobody's file can run as a page of the exchange. */
const SHOWN = /^(image\/(png|jpeg|gif|webp)|video\/|application\/pdf)/;

/** Files that users send, and the addresses under which they are seen. */
export const uploads: SandboxFeature = sandbox => {
  const { api, files } = sandbox;
  for (const path of PATHS)
    api.post(path, async request => {
      const user = signedIn(request);
      const { fields, upload } = await files.receive(request);
      instructions(sandbox).note(user, fields, upload.attachment_full_url);
      return upload;
    });

  api.get<{ Params: { id: string } }>('/uploads/:id', async (request, reply) => {
    const file = files.find(request.params.id);
    if (!file || !mayOpen(file, request.user)) missing('There is no such file.', 'Không có tệp này.');
    const place = SHOWN.test(file.type) ? 'inline' : 'attachment';
    return reply
      .header('content-disposition', `${place}; filename*=UTF-8''${encodeURIComponent(file.name)}`)
      .header('x-content-type-options', 'nosniff')
      .header('cache-control', file.isPublic ? 'no-cache' : 'private, no-store')
      .type(file.type)
      .send(file.content);
  });
};
