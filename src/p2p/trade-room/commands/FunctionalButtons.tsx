import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import { Button } from '@/ui/kit/Button';
import { cancelTrade, markTradeAsPaid, releaseTrade } from '../actions';
import type { TradeWithRole } from '../records';
import { selectTradeProcessing } from '../state';

type Question = 'pay' | 'cancel' | 'release';

/** What this person can do with the trade now. */
export function FunctionalButtons({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { role, trade } = tradeWithRole;
  const { ref, status } = trade;
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const processing = useSelector(selectTradeProcessing(ref));
  const [question, setQuestion] = useState<Question>();
  const close = () => setQuestion(undefined);
  const confirm = () => {
    if (question === 'pay') dispatch(markTradeAsPaid({ ref }));
    if (question === 'cancel') dispatch(cancelTrade({ ref }));
    if (question === 'release') dispatch(releaseTrade({ ref }));
    close();
  };
  const isPaying = role === 'buyer' && (status === 'unpaid' || status === 'picked');
  const isReleasing = role === 'seller' && (status === 'paid' || status === 'disputed');
  const canCancel = role === 'buyer' && (isPaying || status === 'paid' || status === 'disputed');
  const common = { fullWidth: true, loading: processing } as const;
  return (
    <View testID="trade-functions" style={styles.commands}>
      {isPaying && <Button {...common} title={translate('trade_mark_as_paid')} onPress={() => setQuestion('pay')} />}
      {isReleasing && <Button {...common} title={translate('trade_release')} onPress={() => setQuestion('release')} />}
      {status === 'released' && (
        <Button
          fullWidth
          title={translate('view_your_balance')}
          onPress={() => stateGo({ type: 'root.dashboard.wallets' })}
        />
      )}
      {canCancel && (
        <Button
          fullWidth
          type="text"
          disabled={processing}
          title={translate('trade_cancel')}
          onPress={() => setQuestion('cancel')}
        />
      )}
      <ConfirmDialog
        isOpened={question !== undefined}
        title={translate('other_confirmation')}
        body={
          question === 'release'
            ? translate('warning_before_release_trade')
            : translate(question === 'cancel' ? 'trade_cancel' : 'trade_confirm_fully_paid')
        }
        onConfirm={confirm}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({ commands: { gap: 8 } });
