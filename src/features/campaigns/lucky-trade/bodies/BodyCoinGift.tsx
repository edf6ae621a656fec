/*
 * Tells the winner the amount, with a picture and a few words. The campaign of May has its own
 * picture and one fixed Vietnamese sentence; otherwise the words are one of ten translations,
 * which also name the due date.
 */
import { useState } from 'react';
import { type Amount, formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { CAMPAIGN_TYPES, type CampaignType } from '../records';
import { GiftBody } from './GiftBody';
import { oneOf } from './oneOf';

interface Props {
  currency: string;
  amount: Amount;
  dueDate: string;
  campaignType?: CampaignType;
}

/** The coins whose gift has a drawing of its own. */
const DRAWN = ['btc', 'eth', 'shib', 'kovra', 'doge', 'usdt', 'eos', 'kai', 'matic', 'xrp'];

/** Something was won, and is in the wallet. */
export function BodyCoinGift({ currency, amount, dueDate: due_date, campaignType }: Props) {
  // Drawn once, when the popup mounts, so the words do not change with each render. Each number
  // needs a translation: 3 reads "lucky_trade_coin_gift3".
  const [chosen] = useState(() => oneOf([1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const));
  // Formatted once and used twice, so the bold line and the sentence show the same amount.
  const won = formatUniAmount(amount, currency, { unitFormat: 'unit' });
  const isOfMay = campaignType === CAMPAIGN_TYPES.SELL_IN_MAY;
  return (
    <GiftBody
      picture={isOfMay ? '/congratz-win-icon.png' : undefined}
      icon={DRAWN.includes(currency) ? `gift-${currency}` : 'coin-gift'}
    >
      <VText type="l1">{translate('lucky_trade_congrats')}</VText>
      <VText type="l1" bold>
        {won}
      </VText>
      <VText align="center" color="text600">
        {isOfMay
          ? 'Vantorix tin chắc rằng bạn đang có một hành trình đầu tư vô cùng thuận lợi'
          : translate(`lucky_trade_coin_gift${chosen}`, { amount: won, due_date })}
      </VText>
    </GiftBody>
  );
}
