import { displayCurrency } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { useMainFeatureEntry } from '../../../useMainFeatureEntry';
import { BuyCryptoFiat } from '../../menu/tags';
import { PageNavItem } from '../PageNavItem';
import type { EntryProps } from './record';

/** The shortest way to a coin for the country's money. */
export const BuyCryptoNavItem = ({ onClick }: EntryProps) => (
  <PageNavItem
    testID="menu-buy-crypto"
    icon="buy-with-fiat"
    text={translate('buy_crypto')}
    textExtra={<BuyCryptoFiat value={displayCurrency(useServerEnv('current_currency', ''))} />}
    to={useMainFeatureEntry()}
    onClick={onClick}
  />
);
