import { useEffect } from 'react';
import { translate, withColon } from '@/i18n';
import { InlineSelect, PlainText, VerticalLayout } from '@/ui/classic';
import { useGetNetworkOptions } from './names';
import { isCoinRestricted } from './restrictions';

interface Props {
  /** Without one, an address for every coin of its network is meant. */
  coinCurrency: string;
  operation: 'deposit' | 'withdrawal';
  /** What has been typed so far. */
  coinAddress?: string;
  selectedCoinLayer?: string | null;
  /** "Tron (TRC20)" instead of "TRON". */
  hasLongNames?: boolean;
  switchLayer(layer: string | null): void;
}

/** Lets the user choose the network of a coin that has several. */
export function SwitchCoinLayerView({
  coinCurrency,
  operation,
  coinAddress,
  selectedCoinLayer,
  hasLongNames,
  switchLayer,
}: Props) {
  const isClosed = !!selectedCoinLayer && isCoinRestricted(coinCurrency, operation, selectedCoinLayer);
  useEffect(() => {
    if (isClosed) switchLayer(null);
  }, [isClosed, selectedCoinLayer]);
  const options = useGetNetworkOptions(coinCurrency, operation, coinAddress);
  if (options.length === 0) return null;
  return (
    <VerticalLayout testID="address-types" itemSpacing="sm">
      <PlainText bold size={14}>
        {withColon(translate('network'))}
      </PlainText>
      <InlineSelect
        testID="coin-layer"
        items={options.map(({ value, abbreviation, name, disabled }) => ({
          value,
          label: hasLongNames ? name : abbreviation,
          disabled,
        }))}
        value={selectedCoinLayer ?? undefined}
        onSelect={switchLayer}
      />
    </VerticalLayout>
  );
}
