import { get } from '@/core/http';
import type { UserDocumentAnswer } from '../../documents/wizard';
import { isUnfinished } from '../../isUnfinished';

/** Whether the exchange has the documents that a provider saw: then it asks for none any more. */
export async function haveArrived() {
  const { user_document } = await get<UserDocumentAnswer>('/api/v1/users/document');
  return !isUnfinished(user_document.doc_status);
}
