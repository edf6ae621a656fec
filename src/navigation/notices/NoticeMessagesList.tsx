/*
 * Shows notices in a carousel that moves on by itself, each drawn by the caller's `renderItem` or
 * else in the usual box. Their number decides the rest: a single notice is neither folded nor
 * given dots.
 */
import { memo, type ReactNode } from 'react';
import { VCarousel } from '@/ui/classic/VCarousel';
import type { NoticeMessage } from './getNoticeMessages';
import { NoticeMessageItem } from './NoticeMessageItem';

/**
 * `index` counts from 0 and `total` from 1, so the last of three slides has index 2 and total 3.
 */
export type RenderNotice = (slide: { item: NoticeMessage; index: number; total: number }) => ReactNode;

interface Props {
  messages: NoticeMessage[];
  /**
   * Whoever draws the slides also takes over folding and dots, as both are left out then.
   */
  renderItem?: RenderNotice;
  testID?: string;
}

/** Notices that take turns, each for five seconds. */
export const NoticeMessagesList = memo(function NoticeMessagesList({ messages, renderItem, testID }: Props) {
  const total = messages.length;
  return (
    <VCarousel
      testID={testID}
      data={messages}
      handleRenderItem={({ item }) =>
        renderItem ? (
          renderItem({ item, index: item.index, total })
        ) : (
          <NoticeMessageItem item={item} isFolded={total > 1} />
        )
      }
      autoplay
      interval={5000}
      showAnimation={false}
      controls={false}
      hasDot={total > 1 && !renderItem}
    />
  );
});
