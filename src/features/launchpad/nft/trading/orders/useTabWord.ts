import { ORDER_BOOK_STATUS } from '../../constants';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import type { NftOrderTab, NftOrderType } from '../records';
import { removePrefix } from './orderFigures';

/** What a tab of the user's orders is called. Its text counts them, which only the open tab could. */
export function useTabWord(type: NftOrderType) {
  const t = useArtuvoTranslate();
  return (tab: NftOrderTab) =>
    removePrefix(
      tab === 'opening'
        ? t(`project.order-book.${type}-status-${ORDER_BOOK_STATUS.PENDING}`, { count: '0' })
        : t(`project.order-book.status-${ORDER_BOOK_STATUS.FILLED}`, { count: '0' }),
    ).trim();
}
