import { type ReactNode, useEffect } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NavigationActions } from '@/core/app-state/actions';
import { translate } from '@/i18n';
import { type PageProps, selectPrevLocation, stateGo } from '@/navigation';
import { useSafeAreaInsets } from '@/platform/safeArea';
import { isNativeApp } from '@/platform/target';
import { COLORS } from '@/ui/kit/config/colors';
import { Spin } from '@/ui/kit/Spin';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { loadTrade, subscribeTradeChannel, unsubscribeTradeChannel } from '../../trade-room/actions';
import { selectTradeByRef } from '../../trade-room/state';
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
  const Frame = isNativeApp ? PhoneFrame : WebsiteFrame;
  return (
    <Frame>
      {entry?.trade ? (
        <GCLiveChat tradeRef={ref} onClose={leave} />
      ) : entry?.fetchingError ? (
        <LoadFailed message={translate('fetching_data_error')} onReload={load} />
      ) : (
        <Spin size="large" style={styles.waiting} />
      )}
    </Frame>
  );
}

/** The screen without its edges, and without the keyboard: the place to write stays in sight. */
function PhoneFrame({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>{children}</View>
    </KeyboardAvoidingView>
  );
}

const WebsiteFrame = ({ children }: { children: ReactNode }) => <View style={styles.page}>{children}</View>;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  // What the window has left below the website's header.
  page: { height: 'calc(100dvh - 65px)' } as unknown as ViewStyle,
  waiting: { flex: 1, justifyContent: 'center' },
});
