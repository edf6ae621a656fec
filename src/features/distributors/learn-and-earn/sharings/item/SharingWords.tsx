/*
 * Maps a sharing's fields to the shared WrittenWords, for stories, questions and answers alike;
 * the pending note appears while the status is pending, and is false otherwise.
 */
import { translate } from '@/i18n';
import { WrittenWords } from '@/ui/shared/discussion/WrittenWords';
import type { LaeSharing } from '../records';

interface Props {
  sharing: Omit<LaeSharing, 'children'>;
  /** Shows only the beginning. */
  lines?: number;
}

export const SharingWords = ({ sharing, lines }: Props) => (
  <WrittenWords
    username={sharing.username}
    content={sharing.content}
    lines={lines}
    writtenAt={sharing.created_at_timestamp}
    pendingNote={sharing.status === 'pending' && translate('sharing_pending')}
  />
);
