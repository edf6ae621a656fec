import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { MarketField } from './MarketField';
import { priceFault } from './rules';

/** USDT is counted in whole cents. */
const PRECISION = 2;

/** What one NFT shall cost. */
export const PriceField = () => (
  <MarketField
    name="price"
    label={`${useArtuvoTranslate()('project.info.about.price-per-nft')} (USDT)`}
    precision={PRECISION}
    validate={priceFault}
  />
);
