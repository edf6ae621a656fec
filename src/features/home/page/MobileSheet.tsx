import { HomeCoinList } from '../coin-list';
import { ProductWidgetLoader } from '../widgets';
import { Products } from './Products';

/** What coins cost, and what can be done with them. */
export const MobileSheet = () => (
  <ProductWidgetLoader>
    <HomeCoinList />
    <Products />
  </ProductWidgetLoader>
);
