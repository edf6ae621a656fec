import { translate } from '@/i18n';
import { InfoPopup } from '@/ui/classic/InfoPopup';

/** What the two kinds of swaps are. */
export const SwapInfoDialog = () => (
  <InfoPopup title={translate('swap')} message={translate('swap_kinds_explained')} iconProps={{ size: 18 }} />
);
