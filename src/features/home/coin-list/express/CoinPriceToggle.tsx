import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

/** Says in which currency prices are read; a press shows them in the next one. */
export const CoinPriceToggle = ({ fiatCurrency, onClick }: { fiatCurrency: string; onClick(): void }) => (
  <VText testID="toggle-price" type="l5" color="text800" bold align="right" pressRole="button" onPress={onClick}>
    {`${translate('price')} (${fiatCurrency.toUpperCase()})`}
  </VText>
);
