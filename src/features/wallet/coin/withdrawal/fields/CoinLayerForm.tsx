import { beforeValue, translate } from '@/i18n';
import { KitField } from '@/ui/kit/KitField';
import { NetworkName } from '../screens/NetworkName';
import { Known } from './Known';

/** The network of a saved address; nothing for a coin that has only its own. */
export const CoinLayerForm = ({ selectedCoinLayer }: { selectedCoinLayer: string | null }) =>
  selectedCoinLayer && (
    <KitField label={beforeValue(translate('network'))} labelProps={{ type: 'l3' }}>
      <Known testID="saved-coin-layer">
        <NetworkName network={selectedCoinLayer} />
      </Known>
    </KitField>
  );
