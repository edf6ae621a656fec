import { isUnfinished } from './isUnfinished';
import type { UserVerificationFields } from './records';
import { verificationPage } from './verificationPage';

/** The documents that come next for somebody: the page that takes them, and how they stand. */
export function nextDocuments(user: UserVerificationFields = {}) {
  const page = verificationPage(user);
  // People who came before the basic documents were asked for everything at once.
  const areBasic = page === 'root.verifyBasicDocuments' && isUnfinished(user.doc_status);
  return { page, areBasic, status: areBasic ? user.basic_doc_status : user.doc_status };
}
