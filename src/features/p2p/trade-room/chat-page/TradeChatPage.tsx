import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NavigationActions } from '@/core/app-state/actions';
import { translate } from '@/i18n';
import { type PageProps, selectPrevLocation, stateGo } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { Spin } from '@/ui/kit/Spin';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { ChatFrame } from '../../chat/ChatFrame';
import { loadTrade, subscribeTradeChannel, unsubscribeTradeChannel } from '../actions';
import { selectTradeByRef } from '../state';
import { GCLiveChat } from './GCLiveChat';

/** The chat of a trade on a screen of its own. A push or a link can open it before its trade was ever shown. */
export function TradeChatPage({ match }: PageProps) {
  const ref: string = match.params.tradeRef;
  const dispatch = useDispatch();
  const entry = useSelector(selectTradeByRef(ref));
  const load = () => void dispatch(loadTrade({ ref, silent: true }));
  useEffect(() => {
    dispatch(subscribeTradeChannel(ref));
    load();
    return () => void dispatch(unsubscribeTradeChannel(ref));
  }, [dispatch, ref]);

  const isAboveTrade = useSelector(selectPrevLocation)?.type === 'root.trade';
  const leave = () =>
    void dispatch(
      isNativeApp && isAboveTrade ? NavigationActions.goBack() : stateGo({ type: 'root.trade', payload: { ref } }),
    );
  return (
    <ChatFrame>
      {entry?.trade ? (
        <GCLiveChat tradeRef={ref} onClose={leave} />
      ) : entry?.fetchingError ? (
        <LoadFailed message={translate('fetching_data_error')} onReload={load} />
      ) : (
        <Spin size="large" style={styles.waiting} />
      )}
    </ChatFrame>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
