import { useSelector } from 'react-redux';
import { verifyDocumentWizard } from '../../documents/wizard';
import { ErrorMessage } from './ErrorMessage';

/** What the reviewers said, when the last check was refused: the next one begins below it. */
export function RefusedDocuments() {
  const { userDocument } = useSelector(verifyDocumentWizard.select);
  if (userDocument?.doc_status !== 'rejected') return null;
  // One may hold for several documents.
  return <ErrorMessage errors={[...new Set(Object.values(userDocument.document_reasons ?? {}))]} />;
}
