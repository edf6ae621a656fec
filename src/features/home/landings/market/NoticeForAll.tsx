import { useServerEnv } from '@/core/env';
import { hasNoticeMessages } from '@/navigation/notices/getNoticeMessages';
import { ImportanceNotice } from '../../sections/notices';

/** What the operator tells everybody comes first, also in markets with a page of their own. */
export function NoticeForAll() {
  useServerEnv('notice_msgs');
  return hasNoticeMessages(['global']) ? <ImportanceNotice /> : null;
}
