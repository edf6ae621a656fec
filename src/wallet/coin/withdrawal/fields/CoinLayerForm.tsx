/*
 * Shows the network that belongs to a saved address as fixed text, the abbreviation in bold before
 * the full name.
 */
import { translate } from '@/i18n';
import { KitField } from '@/ui/kit/KitField';
import { VText } from '@/ui/kit/VText';
import { useGetChainAndLayerName, useGetChainNameAbbr } from '../../../dashboard/networks';
import { Known } from './Known';

/** The network of a saved address; nothing for a coin that has only its own. */
export function CoinLayerForm({ selectedCoinLayer }: { selectedCoinLayer: string | null }) {
  const abbreviation = useGetChainNameAbbr(selectedCoinLayer);
  const name = useGetChainAndLayerName(selectedCoinLayer);
  // Comes after both hooks, which therefore also run with `null`: React needs the same hooks in
  // the same order on each render.
  if (!selectedCoinLayer) return null;
  return (
    <KitField label={`${translate('network')}:`} labelProps={{ type: 'l3' }}>
      <Known testID="saved-coin-layer">
        <VText color="text600">
          <VText bold color="text800">
            {abbreviation}
          </VText>
          {` ${name}`}
        </VText>
      </Known>
    </KitField>
  );
}
