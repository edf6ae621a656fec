/*
 * Shows the outcome of a draw in a dialog whose single button closes it. The outcome's type picks
 * the icon, the group of texts and what is filled into them. The share bar is added only outside
 * the native app.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatUniAmount } from '@/core/amounts';
import { parseMoment } from '@/core/dates';
import { formatLongDate } from '@/core/dates/longDate';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { LuckyTradeShareBar } from './LuckyTradeShareBar';
import type { LuckyTradeInfo } from './records';

interface Props {
  gift: LuckyTradeInfo;
  currentUserName: string;
  onClose(): void;
}

/** What came of the draw: a gift, good wishes, or how much a trade needs to take part. */
export const LuckyTradePopup = ({ gift, currentUserName, onClose }: Props) => (
  <ConfirmDialog
    testID="lucky-trade-popup"
    isOpened
    hideCancelButton
    confirmText={translate('close')}
    onConfirm={onClose}
    onClose={onClose}
    body={
      <View style={styles.body}>
        <Icon name={gift.gift_type === 'coin_gift' ? 'coin-gift' : 'gift-null'} size={100} color="primaryA" />
        <Message gift={gift} username={currentUserName} />
        {!isNativeApp && <LuckyTradeShareBar />}
      </View>
    }
  />
);

/** How many texts there are for each. */
const TEXTS = { coin_gift: 10, good_luck: 12, trade_more: 3 };

/**
 * A coin gift returns early with its amount; the two other outcomes share the layout below, which
 * also names the campaign and its end.
 */
function Message({ gift, username }: { gift: LuckyTradeInfo; username: string }) {
  const { gift_type: type, campaign_name, campaign_min_volume_usdt: min_volume_usdt } = gift;
  // Picks one of the numbered texts once, so the words don't change when the popup is drawn again.
  // With ten texts, a random 0.42 gives 4.2, rounded up to 5; an exact 0 would give 0, which has
  // no text, hence the 1. The cast to 1 only satisfies the type of the translation key.
  const [chosen] = useState(() => Math.ceil(Math.random() * TEXTS[type]) || 1);
  const end = parseMoment(gift.campaign_end_date);
  // An end date that cannot be parsed is shown just as it came.
  const due_date = end ? formatLongDate(end.toDate()) : gift.campaign_end_date;
  if (type === 'coin_gift') {
    const amount = formatUniAmount(gift.amount, gift.currency, { unitFormat: 'unit' });
    return (
      <>
        <VText type="l1">{translate('lucky_trade_congrats')}</VText>
        <VText type="h5">{amount}</VText>
        <VText align="center">{translate(`lucky_trade_coin_gift${chosen as 1}`, { amount, due_date })}</VText>
      </>
    );
  }
  return (
    <>
      <VText align="center">
        {type === 'good_luck'
          ? translate(`lucky_trade_good_luck_next_time${chosen as 1}`, { username })
          : translate(`lucky_trade_trade_more${chosen as 1}`, { min_volume_usdt, username })}
      </VText>
      <VText align="center">{translate('lucky_trade_due_date', { campaign_name, due_date })}</VText>
    </>
  );
}

const styles = StyleSheet.create({ body: { alignItems: 'center', gap: 20 } });
