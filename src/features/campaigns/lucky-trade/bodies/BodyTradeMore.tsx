/*
 * Says what volume a trade needs to take part, in one of three wordings, above the campaign's due
 * date.
 */
import { useState } from 'react';
import type { Amount } from '@/core/amounts';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { DueDate, type DueDateProps } from './DueDate';
import { GiftBody } from './GiftBody';
import { oneOf } from './oneOf';

/** The trade was too small for the draw. */
export function BodyTradeMore({ minVolumeUsdt: min_volume_usdt, ...due }: DueDateProps & { minVolumeUsdt: Amount }) {
  const [chosen] = useState(() => oneOf([1, 2, 3] as const));
  // Read from the session here, as the popup does not hand this body a name; undefined when there
  // is no user.
  const username = useCurrentUser()?.username;
  return (
    <GiftBody icon="gift-null">
      <VText align="center">{translate(`lucky_trade_trade_more${chosen}`, { min_volume_usdt, username })}</VText>
      <DueDate {...due} />
    </GiftBody>
  );
}
