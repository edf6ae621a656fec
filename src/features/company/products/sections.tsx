/*
 * Supplies the texts, icon and picture of each product and leaves the drawing to `ProductSection`.
 * Each component takes a single callback and passes it on as `onExplore`, so the page above
 * decides where a press leads. The sides alternate in the order in which the page shows the
 * sections, but they are fixed here and not worked out from the position: when lending is left
 * out, liquidity and wallet follow each other with 'right' both times.
 */
import { displayCurrency } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { ProductSection } from './ProductSection';

/**
 * The description names the currency from the server settings. That value comes from a hook, so
 * this has to be rendered as an element and not called as a plain function.
 */
export const ProductBuySellWithFiat = ({ gotoMarket }: { gotoMarket(): void }) => (
  <ProductSection
    icon="dollar"
    title={translate('product_market_title')}
    tagline={translate('product_market_tagline')}
    description={translate('product_market_text', { currency: displayCurrency(useServerEnv('current_currency', '')) })}
    picture="/products/market.png"
    side="right"
    onExplore={gotoMarket}
  />
);

export const ProductSwap = ({ gotoSwap }: { gotoSwap(): void }) => (
  <ProductSection
    icon="swap"
    title={translate('swap')}
    tagline={translate('convert_everything_instantly')}
    description={translate('swap_product_description')}
    picture="/products/swap.png"
    side="left"
    onExplore={gotoSwap}
  />
);

export const ProductLiquidity = ({ gotoLiquidity }: { gotoLiquidity(): void }) => (
  <ProductSection
    icon="liquidity-fill"
    title={translate('liquidity')}
    tagline={translate('boost_your_passive_income')}
    description={translate('liquidity_product_description')}
    picture="/products/liquidity.png"
    side="right"
    onExplore={gotoLiquidity}
  />
);

export const ProductLending = ({ gotoLending }: { gotoLending(): void }) => (
  <ProductSection
    icon="lending"
    title={translate('lending')}
    tagline={translate('borrow_and_lend_crypto_in_a_second')}
    description={translate('lending_product_description')}
    picture="/products/lending.png"
    side="left"
    onExplore={gotoLending}
  />
);

export const ProductWallet = ({ gotoWallet }: { gotoWallet(): void }) => (
  <ProductSection
    icon="wallet"
    title={translate('wallet')}
    tagline={translate('safely_store_your_crypto')}
    description={translate('wallet_product_description')}
    picture="/products/wallet.png"
    side="right"
    onExplore={gotoWallet}
  />
);
