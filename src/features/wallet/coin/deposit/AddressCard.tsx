/*
 * Stacks in one card the address or the reason for its absence, the deposit terms, a copy button
 * and the way to earlier deposits. Terms and copy button wait for an address, while the button to
 * the deposits is there in every state. In the native app the copy button is left out, since
 * CoinDepositScreen puts it in as the page's next step.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { AddressPlace } from './AddressPlace';
import { CopyAddressButton } from './CopyAddressButton';
import { DepositTerms } from './DepositTerms';
import type { ShownAddress } from './useDepositAddress';

interface Props extends ShownAddress {
  coinCurrency: string;
}

/** The address, what a deposit to it costs, and the way to those that came. */
export function AddressCard({ coinCurrency, ...shown }: Props) {
  const stateGo = useStateGo();
  const { address, currentAddressType } = shown;
  // Asks the wallets page for this coin, and for the deposits within its history.
  const payload = { currency: coinCurrency, action: 'history', historyType: 'deposit' };
  return (
    <Card>
      <VerticalLayout itemSpacing="md">
        <AddressPlace coinCurrency={coinCurrency} {...shown} />
        {address && <DepositTerms coinCurrency={coinCurrency} network={currentAddressType} />}
        {address && !isNativeApp && <CopyAddressButton address={address} coinCurrency={coinCurrency} />}
        <Button
          testID="your-deposits"
          size="small"
          fullWidth
          backgroundColor="gray50"
          titleProps={{ color: 'text800' }}
          title={translate('your_deposits')}
          onPress={() => stateGo({ type: 'root.dashboard.wallets', payload })}
        />
      </VerticalLayout>
    </Card>
  );
}
