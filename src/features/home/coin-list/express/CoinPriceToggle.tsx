import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';
import { TableHeadText } from '@/ui/classic/VTable';
import { useLgScreen } from '@/ui/kit/config/screens';

/** Says in which currency prices are read; a press shows them in the next one. */
export function CoinPriceToggle({ fiatCurrency, onClick }: { fiatCurrency: string; onClick(): void }) {
  const code = `(${fiatCurrency.toUpperCase()})`;
  return (
    <VButton outline variant="tertiary" size="xs" testID="toggle-price" onClick={onClick}>
      {useLgScreen() ? (
        <TableHeadText>{`${translate('price')} ${code}`}</TableHeadText>
      ) : (
        <>
          <TableHeadText align="center">{translate('price')}</TableHeadText>
          <TableHeadText align="center">{code}</TableHeadText>
        </>
      )}
    </VButton>
  );
}
