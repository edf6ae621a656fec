/*
 * Lists documents with their status, one line each. Which of them appear is up to the caller's
 * isListed, and if none do, nothing is drawn, not even an empty frame.
 */
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { DocumentStatuses, DocumentType } from '../../records';
import { StatusLabel } from '../../StatusLabel';

interface DocumentListProps {
  documentStatuses?: DocumentStatuses | null;
  /**
   * The status comes first and the type second, the other way round from the entries it is called
   * with.
   */
  isListed(status: string, type: DocumentType): boolean;
}

/** How each of some documents stands. */
export function DocumentList({ documentStatuses, isListed }: DocumentListProps) {
  // Missing statuses count as no documents. The cast is needed because Object.entries gives its
  // keys as plain strings.
  const all = Object.entries(documentStatuses ?? {}) as [DocumentType, string][];
  const listed = all.filter(([type, status]) => isListed(status, type));
  if (listed.length === 0) return null;
  return (
    <Facts>
      {listed.map(([type, status]) => (
        <Fact key={type} label={translate(`verify_${type}_header`)}>
          <StatusLabel status={status} />
        </Fact>
      ))}
    </Facts>
  );
}
