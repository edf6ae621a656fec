/*
 * Renders whole pages with the environment and location slices and checks what the reader sees.
 * One test fixes the clock; the other changes the country's contact in the store while the page is
 * open.
 */
import { act, screen } from '@testing-library/react-native';
import { rootSlice, updateServerEnvAction } from '@/core/env';
import { locationSlice } from '@/core/location';
import { renderApp } from '@/testing/renderApp';
import ContactPage from '../contact';
import AboutUsPage from '.';

const world = { slices: [rootSlice, locationSlice] };

test('the years in business follow the calendar', async () => {
  // Months count from zero, so 5 is June. The clock must be set before rendering, since the page
  // reads the year while it draws.
  jest.useFakeTimers({ now: new Date(2031, 5, 1) });
  renderApp(<AboutUsPage />, world);
  await act(() => jest.advanceTimersByTimeAsync(0)); // the last part of the page comes later
  expect(screen.getByText('17')).toBeOnTheScreen();
  jest.useRealTimers();
});

test('a country without an office has no contact page', () => {
  const { store } = renderApp(<ContactPage />, world);
  const contact = { address: '1 Long Street', email: 'help@exchange.test', phone_number: '' };
  act(() => void store.dispatch(updateServerEnvAction({ country_contact: contact })));
  expect(screen.getByText('1 Long Street')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Copy: Address' })).toBeOnTheScreen();
  // What the office has not keeps its line, with nothing to copy.
  expect(screen.getByText('Phone number')).toBeOnTheScreen();
  // The empty phone_number makes ContactFact draw '--' instead of a CopiableArea, so no copy
  // button exists under that name.
  expect(screen.queryByRole('button', { name: 'Copy: Phone number' })).toBeNull();
  // Without a contact, ContactUsView returns the not-found page in place of its content.
  act(() => void store.dispatch(updateServerEnvAction({ country_contact: undefined })));
  expect(screen.getByText("This page doesn't exist")).toBeOnTheScreen();
});
