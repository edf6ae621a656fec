import { beforeValue, translate } from '@/i18n';
import { KitField } from '@/ui/kit/KitField';
import { WholeAddress } from '../../../dashboard/networks';
import { Known } from './Known';

/** A saved address, as it was saved. */
export const CoinAddressForm = ({ coinAddress }: { coinAddress: string }) => (
  <KitField label={beforeValue(translate('address'))} labelProps={{ type: 'l3' }}>
    <Known testID="saved-coin-address">
      <WholeAddress type="l2" address={coinAddress} />
    </Known>
  </KitField>
);
