import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { rootSlice } from '@/core/env';
import { setEnvConfig } from '@/core/env/globals';
import { PageLocation } from '@/navigation/location/PageLocation';
import { renderApp } from '@/testing/renderApp';
import { requestLoginFacebook } from '../actions';
import { OtherAccounts } from './OtherAccounts';
import * as support from './support';

test.each([
  ['to pay for it', { ref: 'TEA7', merchant_product_ref: 'P1' }],
  ["from the product's own page", { merchantProductRef: 'P1' }],
])('who comes %s signs in as a customer of that product', async (_, payload) => {
  setEnvConfig({ serverEnv: {} });
  jest.spyOn(support, 'isOffered').mockReturnValue(true);
  const asked: unknown[] = [];
  const here = { type: 'root.login', payload: {}, query: {}, search: '', pathname: '/login', prev: { payload } };
  const page = (
    <PageLocation value={here}>
      <OtherAccounts />
    </PageLocation>
  );
  renderApp(page, {
    slices: [rootSlice],
    routines: {
      *note() {
        yield* takeEvery(requestLoginFacebook, action => void asked.push(action.payload));
      },
    },
  });
  fireEvent.press(screen.getByRole('button', { name: /Facebook/ }));
  await waitFor(() => expect(asked).toMatchObject([{ merchantProdRef: 'P1' }]));
});
