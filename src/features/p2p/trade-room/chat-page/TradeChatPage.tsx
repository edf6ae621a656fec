import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { setTranslated } from '@/core/env';
import { translate, withSpace } from '@/i18n';
import { type PageProps, selectPrevLocation, stateGo, useOwnWayBack } from '@/navigation';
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
  const toTrade = () => void dispatch(stateGo({ type: 'root.trade', payload: { ref } }));
  // On the phone the screen's own header names the partner, and leads back: to the trade, also where it was never open.
  useOwnWayBack(isNativeApp && !isAboveTrade ? toTrade : undefined);
  const partner = entry?.trade?.partner.username;
  useEffect(() => {
    if (partner) setTranslated(`${withSpace(translate('chat_with'))}${partner}`);
  }, [partner]);
  return (
    <ChatFrame>
      {entry?.trade ? (
        <GCLiveChat tradeRef={ref} onClose={isNativeApp ? undefined : toTrade} />
      ) : entry?.fetchingError ? (
        <LoadFailed message={translate('fetching_data_error')} onReload={load} />
      ) : (
        <Spin size="large" style={styles.waiting} />
      )}
    </ChatFrame>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
