import { VText, type VTextProps } from '@/ui/kit/VText';
import { useGetChainAndLayerName, useGetChainNameAbbr } from '../../../dashboard/networks';

/** "TRON Tron (TRC20)": as wallets and exchanges elsewhere may call it. */
export function NetworkName({ network, align }: { network: string } & Pick<VTextProps, 'align'>) {
  const abbreviation = useGetChainNameAbbr(network);
  const name = useGetChainAndLayerName(network);
  return (
    <VText align={align} color="text600">
      <VText bold color="text800">
        {abbreviation}
      </VText>
      {` ${name}`}
    </VText>
  );
}
