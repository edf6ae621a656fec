import { useServerEnv } from '@/core/env';
import { NoticeMessageItem } from '@/navigation/notices';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';

/** All messages of the operator, wherever in the app each belongs. */
export const MessageList = () => (
  <VerticalLayout itemSpacing="md">
    {useServerEnv('notice_msgs', []).map(notice => (
      <VerticalLayout.Item key={notice.id}>
        <NoticeMessageItem item={notice} />
      </VerticalLayout.Item>
    ))}
  </VerticalLayout>
);
