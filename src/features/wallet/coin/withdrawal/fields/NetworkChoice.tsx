import { useFormikContext } from 'formik';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { isAddressClosed, layersOf } from '../../../dashboard/networks';
import { NetworkField } from '../../networks';
import { NetworkCongestionWarningDialog } from '../dialogs';
import type { WithdrawalValues } from '../form/values';
import { withdrawalCreate } from '../slice';
import { NetworkNotice } from './NetworkNotice';
import type { ModeFormProps } from './props';

/** The network that the coins travel by. Most addresses name it themselves. */
export function NetworkChoice({ coinCurrency, selectedCoinLayer, switchLayer, ...props }: ModeFormProps) {
  const { values, touched } = useFormikContext<WithdrawalValues>();
  const coinAddress = values.coin_address;
  const { networkCongestion } = useSelector(withdrawalCreate.select);
  const [isWarning, setWarning] = useState(false);
  if (layersOf(coinCurrency).length === 0) return null;
  const choose = (network: string) => {
    switchLayer(network);
    setWarning(!!networkCongestion[network]?.includes(coinCurrency));
  };
  const close = () => setWarning(false);
  return (
    <VerticalLayout itemSpacing="xs">
      <NetworkField
        label={translate('network')}
        operation="withdrawal"
        currentNetwork={selectedCoinLayer}
        switchNetwork={choose}
        // Whoever has been at the amount has passed this field. Where nothing is open, nobody is asked to choose.
        error={touched.coin_amount && !isAddressClosed(coinAddress, coinCurrency) && props.faults.network}
        {...{ coinCurrency, coinAddress }}
      />
      <NetworkNotice
        currentNetwork={selectedCoinLayer}
        coinCurrency={coinCurrency}
        // An address that is none says nothing about networks.
        coinAddress={props.faults.coin_address ? '' : coinAddress}
        autoMatched={props.autoMatched && !props.faults.coin_address}
      />
      <NetworkCongestionWarningDialog isOpened={isWarning} onConfirm={close} onClose={close} />
    </VerticalLayout>
  );
}
