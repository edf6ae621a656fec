/*
 * Consoles whoever won nothing, and adds the campaign's due date. In the campaign of May the words
 * are a Vietnamese saying from four joined lists; elsewhere they are one of twelve translations
 * that address the user by name.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { CAMPAIGN_TYPES, type CampaignType } from '../records';
import { DueDate, type DueDateProps } from './DueDate';
import { GiftBody } from './GiftBody';
import { oneOf } from './oneOf';
import { viFunFactContents, viFuturePredictionContents, viGoodLuckContents, viLuckyCoinContents } from './sayings';

interface Props extends DueDateProps {
  currentUserName: string;
  campaignType?: CampaignType;
}

const SAYINGS = [...viFunFactContents, ...viFuturePredictionContents, ...viLuckyCoinContents, ...viGoodLuckContents];

/** Nothing was won this time. */
export function BodyGoodLuck({ currentUserName: username, campaignType, ...due }: Props) {
  // Both draws are made whatever the campaign, since hooks must run in the same order on each
  // render; only one of them is then shown.
  const [chosen] = useState(() => oneOf([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const));
  const [saying] = useState(() => oneOf(SAYINGS));
  const isOfMay = campaignType === CAMPAIGN_TYPES.SELL_IN_MAY;
  return (
    <GiftBody picture={isOfMay ? '/no-win-icon.png' : undefined} icon="gift-null">
      <VText align="center">
        {isOfMay ? saying : translate(`lucky_trade_good_luck_next_time${chosen}`, { username })}
      </VText>
      <DueDate {...due} />
    </GiftBody>
  );
}
