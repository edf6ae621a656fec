/*
 * Takes files by POST under three paths and gives them out again under one address. Each upload is
 * received for a signed-in user, and its fields and new address are then noted with the
 * verification instructions. A file that doesn't exist and one that the reader may not open get
 * the same 404, so the answer doesn't tell which it was.
 */
import type { Media } from '@/platform/fileKinds';
import { mayOpen } from '../core/files';
import { missing } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { instructions } from '../verification/instructions';

/**
 * Each entry becomes a route of its own, and its list is what the receiver is told to take.
 */
const PATHS: Record<string, Media[]> = {
  '/api/v1/files': ['image', 'heic', 'video'],
  '/api/v1/uploaded_documents': ['image', 'heic', 'video', 'pdf'],
  '/api/v1/videos': ['video'],
};

/** Files that users send, and the addresses under which they are seen. */
export const uploads: SandboxFeature = sandbox => {
  const { api, files } = sandbox;
  for (const [path, takes] of Object.entries(PATHS))
    api.post(path, async request => {
      const user = signedIn(request);
      const { fields, upload } = await files.receive(request, takes);
      instructions(sandbox).note(user, fields, upload.attachment_full_url);
      return upload;
    });

  api.get<{ Params: { id: string } }>('/uploads/:id', async (request, reply) => {
    const file = files.find(request.params.id);
    if (!file || !mayOpen(file, request.user)) missing('There is no such file.', 'Không có tệp này.');
    return reply
      .header('content-disposition', `inline; filename*=UTF-8''${encodeURIComponent(file.name)}`)
      .header('x-content-type-options', 'nosniff')
      .header('cache-control', file.isPublic ? 'no-cache' : 'private, no-store')
      .type(file.type)
      .send(file.content);
  });
};
