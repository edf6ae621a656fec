/*
 * Draws the trades of one tab as wide cards, with a button above the completed ones that has the
 * list sent by mail. The button only dispatches fetchMyTrades; the routine asks the server and
 * shows the outcome as a notice.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { VButton } from '@/ui/classic/VButton';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import type { TradeWithRole } from '../../../trade-room/records';
import { TradeItem } from '../../card';
import { fetchMyTrades } from '../actions';

interface TradeCardsProps extends LoadedList {
  tradeStatus: string;
  trades: TradeWithRole[];
}

function Cards({ tradeStatus, trades, error, filters }: TradeCardsProps) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // An error leaves the place empty instead of claiming that there are no trades. Returning here
  // also means that an empty completed tab offers no list to send.
  if (trades.length === 0)
    return error ? null : <EmptyBox title={translate(filters?.ref ? 'ui_nothing_found' : 'tradesNotFound')} />;
  return (
    <View testID="trades-list" style={styles.list}>
      {tradeStatus === 'completed' && (
        <View style={styles.file}>
          <VButton variant="tertiary" onClick={() => dispatch(fetchMyTrades({ tradeStatus }))}>
            {translate('download_csv_button')}
          </VButton>
        </View>
      )}
      {trades.map(one => (
        <TradeItem key={one.trade.id} one={one} stateGo={stateGo} />
      ))}
    </View>
  );
}

/**
 * Wrapped once, outside any render: a wrapper made anew each time would be another component and
 * lose its state.
 */
export const TradeCards = withLoading()(Cards);

const styles = StyleSheet.create({ list: { gap: 12 }, file: { alignItems: 'flex-end' } });
