/*
 * Chooses the heading of a trade from four sources and sets its size by the session's P2P V2
 * switch.
 */
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n/translate';
import { VText } from '@/ui/kit/VText';
import { useTradeTitle } from '../model';
import type { TradeWithRole } from '../records';
import { titleOfStatus, titleOfTask } from './situation';
import { useCoinToSend } from './useCoinToSend';

/** What a trade is about at this moment, in a few words. */
export function TradeTitle({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const isNewer = useSelector(selectUserP2PV2Enabled);
  const { isCovered } = useCoinToSend(tradeWithRole);
  const { title } = useTradeTitle(tradeWithRole, isNewer);
  // Being covered goes before everything else; then the first text that isn't empty wins: task,
  // model, status. With ?? an empty title would stop the search and leave the heading blank.
  return (
    <VText heading={1} testID="trade-title" bold {...(isNewer ? { type: 'h5' } : { size: 24 })}>
      {isCovered ? translate('statusAwaiting') : titleOfTask(tradeWithRole) || title || titleOfStatus(tradeWithRole)}
    </VText>
  );
}
