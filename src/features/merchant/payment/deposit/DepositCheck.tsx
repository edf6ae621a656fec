import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { displayCurrencyName } from '@/core/amounts';
import { translate } from '@/i18n';
import { useTimeLeft } from '@/ui/base/timers';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { payingCoin } from '../../received';
import { confirmCoinDeposited } from '../actions';
import type { MerchantCharge } from '../records';

/** How long it looks for a deposit, in ms. */
const CHECKING = 10_000;

interface Props {
  charge: MerchantCharge;
  /** The payer says so. */
  onSent(): void;
}

/** Looks for the coin when the payer says that it is sent, and again as often as they ask. What comes meanwhile shows by itself. */
export function DepositCheck({ charge, onSent }: Props) {
  const dispatch = useDispatch();
  const [check, setCheck] = useState<'none' | 'running' | 'over'>('none');
  const [before, setBefore] = useState(charge);
  const handleConfirmDeposited = () => {
    dispatch(confirmCoinDeposited({ ref: charge.ref }));
    onSent();
    setBefore(charge);
    setCheck('running');
  };
  if (check === 'running') return <CheckingButton onComplete={() => setCheck('over')} />;
  // While the line is lost nobody has looked: the coins may be there.
  const hasNews = charge.known_at !== before.known_at;
  const hasFoundNothing = check === 'over' && hasNews && charge.received_coin_amount === before.received_coin_amount;
  return (
    <View style={{ gap: 12 }}>
      <Button
        testID="btn-deposited-confirmation"
        fullWidth
        title={translate(check === 'over' ? 'check_again' : 'merchant_coin_sent')}
        onPress={handleConfirmDeposited}
      />
      {hasFoundNothing && (
        <Alert variant="danger">
          {translate('cannot_find_deposit', { currency: displayCurrencyName(payingCoin(charge)) })}
        </Alert>
      )}
    </View>
  );
}

function CheckingButton({ onComplete }: { onComplete(): void }) {
  const seconds = Math.floor(useTimeLeft(CHECKING, { onComplete }) / 1000);
  return <Button disabled fullWidth title={`${translate('checking')} (${seconds}s)`} />;
}
