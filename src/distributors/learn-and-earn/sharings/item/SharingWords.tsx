/*
 * Passes one sharing to the common view of written words, with a note while its status is pending;
 * its children are not needed here.
 */
import { translate } from '@/i18n';
import { WrittenWords } from '@/ui/shared/discussion/WrittenWords';
import type { LaeSharing } from '../records';

export const SharingWords = ({ sharing }: { sharing: Omit<LaeSharing, 'children'> }) => (
  <WrittenWords
    username={sharing.username}
    content={sharing.content}
    writtenAt={sharing.created_at_timestamp}
    pendingNote={sharing.status === 'pending' && translate('sharing_pending')}
  />
);
