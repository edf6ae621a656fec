import { screen } from '@testing-library/react-native';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offersListFeature } from '../../offers';
import { offer } from '../../offers/example';
import { offerToolboxFeature } from '../../offers/offer-toolbox/feature';
import { MyOffersListContainer } from './MyOffersListContainer';

test.each([
  [1, true],
  [2, false],
])('with %d pages of offers, paused ones on the first mean that nobody sees any: %s', async (total_pages, isSaid) => {
  server.answers('/api/v1/offers', { offers: [offer({ disabled: true })], meta: { current_page: 1, total_pages } });
  renderApp(<MyOffersListContainer />, offersListFeature, offerToolboxFeature, sessionFeature);
  await screen.findAllByTestId(/offer/);
  expect(screen.queryByText(/^Others can't see any of your offers/) !== null).toBe(isSaid);
});
