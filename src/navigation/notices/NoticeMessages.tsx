import { useMemo } from 'react';
import { useServerEnv } from '@/core/env';
import type { OperatorNotice } from '@/core/env/records';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { noticesAt } from './getNoticeMessages';
import { NoticeMessageItem } from './NoticeMessageItem';
import { NoticeMessagesList, type RenderNotice } from './NoticeMessagesList';

interface Props {
  places: OperatorNotice['place'][];
  /** The coin that the page is about. */
  coinCurrency?: string;
  /** They take turns at one place instead of standing below each other. */
  isCarousel?: boolean;
  renderCarouselItem?: RenderNotice;
  testID?: string;
}

/** What the operator has to say at this place of the app. */
export function NoticeMessages({ places, coinCurrency, isCarousel, renderCarouselItem, testID }: Props) {
  const notices = useServerEnv('notice_msgs');
  const messages = useMemo(() => noticesAt(notices, places, coinCurrency), [notices, places, coinCurrency]);
  if (!messages?.length) return null;
  if (isCarousel) return <NoticeMessagesList testID={testID} messages={messages} renderItem={renderCarouselItem} />;
  return (
    <VerticalLayout itemSpacing="md" testID={testID}>
      {messages.map(item => (
        <VerticalLayout.Item key={item.id}>
          <NoticeMessageItem item={item} />
        </VerticalLayout.Item>
      ))}
    </VerticalLayout>
  );
}
