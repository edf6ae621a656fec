import { useHasNoticeMessages } from '@/navigation/notices/getNoticeMessages';
import { ImportanceNotice } from '../../sections/notices';

/** What the operator tells everybody comes first, also in markets with a page of their own. */
export function NoticeForAll() {
  return useHasNoticeMessages(['global']) ? <ImportanceNotice /> : null;
}
