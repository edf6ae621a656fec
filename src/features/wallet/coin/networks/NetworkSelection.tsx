import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VText } from '@/ui/kit/VText';
import { NetworkPicker, type NetworkPickerProps } from './NetworkPicker';

/** The networks of a coin, below what somebody must know before they choose. */
export const NetworkSelection = (props: NetworkPickerProps) => (
  <VerticalLayout itemSpacing="lg">
    <VText color="text500">
      {translate(props.operation === 'deposit' ? 'deposit_network_notice' : 'withdrawal_network_notice')}
    </VText>
    <NetworkPicker {...props} />
  </VerticalLayout>
);
