/*
 * Accepts documents that show an instruction, after the files themselves were uploaded. Each entry
 * has to point to a known file of the right kind and name the instruction noted when that file
 * arrived; then all go to the papers together, which set the status that is answered.
 */
import type { DocumentType, KycDocument, VerificationStatus } from '@/features/verification/records';
import type { Media } from '@/platform/fileKinds';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { instructions } from './instructions';
import { papers } from './papers';

const PICTURE: Media[] = ['image', 'heic'];
const FILM: Media[] = ['video'];

/** Documents for level 2, which prove that an ID is in the hands of its owner. */
export const advancedDocuments: SandboxFeature = sandbox => {
  const { api, files } = sandbox;

  api.post<{ Body: { documents?: KycDocument[] } }>('/api/v1/documents/upload_advanced_documents', async request => {
    const user = signedIn(request);
    const { documents = [] } = request.body;
    const handedIn: Partial<Record<DocumentType, string[]>> = {};
    for (const { document_type, remote_image_url, remote_video_url, random_instruction } of documents) {
      const address = remote_image_url ?? remote_video_url ?? '';
      const isOurs = files.find(address, ...(remote_image_url ? PICTURE : FILM)) !== undefined;
      // Both sides have to agree: a file noted without an instruction passes only if none is named
      // here either.
      if (!isOurs || !instructions(sandbox).isShownIn(address, random_instruction))
        refuse("We don't have this document. Upload it again.", 'Chưa có giấy tờ này. Hãy tải lại.');
      // If a type comes twice, the later entry replaces the earlier one.
      handedIn[document_type] = [address];
    }
    if (documents.length === 0) refuse('Add a document.', 'Hãy thêm giấy tờ.');
    papers(sandbox).handIn(user, handedIn);
    return { doc_status: user.record.doc_status as VerificationStatus };
  });
};
