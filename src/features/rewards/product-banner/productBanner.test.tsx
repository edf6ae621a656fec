/*
 * Draws two products from one store, where the server has a banner for `swap` and an empty object
 * for `express`.
 */
import { screen } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { productBannerFeature } from './feature';
import { ProductBanner } from './ProductBanner';

test('each product keeps its own banner; one without an id is none', async () => {
  const banner = { id: 1, title: 'Swap and win', image_url: '/a.png', link: '/swap' };
  server.answers('/api/v1/product_banners', {});
  server.answers('/api/v1/product_banners?language=en&product=swap', banner);
  renderApp(
    <>
      <ProductBanner type="swap" />
      <ProductBanner type="express" />
    </>,
    productBannerFeature,
  );
  expect(await screen.findByText('Swap and win')).toBeOnTheScreen();
  // A second one would mean that the empty object was stored for `express`, or that both products
  // read the same entry.
  expect(screen.getAllByTestId('product-banner')).toHaveLength(1);
});
