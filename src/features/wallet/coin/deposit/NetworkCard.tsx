/*
 * Asks which network the deposit comes by and warns beside the choice. It keeps no state: the
 * current network comes in as a prop and a new choice goes out through switchNetwork, which the
 * address card's data follows.
 */
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Card } from '@/ui/kit/Card';
import { Space } from '@/ui/kit/Space';
import { layersOf } from '../../dashboard/networks';
import { NetworkField } from '../networks';
import type { ShownAddress } from './useDepositAddress';

interface Props extends Pick<ShownAddress, 'currentAddressType' | 'switchNetwork'> {
  coinCurrency: string;
}

/** The choice that loses most coins. One with a chain of its own needs none. */
export function NetworkCard({ coinCurrency, currentAddressType, switchNetwork }: Props) {
  // An empty list means there is nothing to choose, so the warning goes as well.
  if (layersOf(coinCurrency).length === 0) return null;
  return (
    <Card>
      <NetworkField
        label={translate('deposit_network_question')}
        operation="deposit"
        currentNetwork={currentAddressType}
        {...{ coinCurrency, switchNetwork }}
      />
      <Space size="2x" />
      <AlertSection type="warning" hideCloseBtn content={translate('deposit_same_network')} />
    </Card>
  );
}
