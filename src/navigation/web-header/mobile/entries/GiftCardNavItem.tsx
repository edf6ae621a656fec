/*
 * Draws the menu's gift card row, marked as new, which leads to the landing page in btc mode.
 */
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { NewTag } from '../../menu/tags';
import { PageNavItem } from '../PageNavItem';
import type { EntryProps } from './record';

export function GiftCardNavItem({ onClick }: EntryProps) {
  // The user's flag changes only the payload's type; route and mode are the same in both cases.
  const type = useSelector(selectUserP2PV2Enabled) ? 'buy-via-gift-card' : 'gift-card';
  return (
    <PageNavItem
      testID="menu-gift-card"
      icon="tab-icon-gift-card-gray"
      text={translate('gift_card')}
      extra={<NewTag />}
      to={{ type: 'root.landing', payload: { mode: 'btc', type } }}
      onClick={onClick}
    />
  );
}
