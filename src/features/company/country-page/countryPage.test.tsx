/*
 * Opens the country page against a test server and follows what visitors see and where their
 * presses lead. The helpers page and answer build a minimal reply per country, so each test names
 * only the fields it is about. Covered are strangers, signed-in visitors, a change of country
 * while a request is still under way, and a refused request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as countryPage from '.';
import type { CountryPage, CountryPageAnswer } from './records';

const texts = ['hero_head', 'hero_desc', 'converter_head', 'converter_desc', 'reasons_head', 'reasons_desc'] as const;
/**
 * Each listed text field holds its own name, so a test can look for 'converter_head' on the
 * screen. The cast covers fields that aren't filled, such as about_detail.
 */
const page = (fields: Partial<CountryPage>) =>
  ({
    ...Object.fromEntries(texts.map(name => [name, name])),
    coin_currency: 'btc',
    local_fiat: 'ZAR',
    reasons: [],
    questions: [{ title: 'Is it <i>fast</i>?', content: 'As fast as your bank.' }],
    register_label: 'Join us',
    ...fields,
  }) as CountryPage;

/**
 * The country code is part of the address, so two countries can have different answers and delays
 * in one test.
 */
const answer = (country: string, fields: Partial<CountryPage>, delay = 0) =>
  server.answers(
    `/api/v1/sublanding_pages?country_code=${country}`,
    {
      page: page(fields),
      countries: [
        { country_name: 'South Africa', country_code: 'za' },
        { country_name: 'Nigeria', country_code: 'ng' },
      ],
      buy_prefixes: [{ name: 'Capitec' }],
    } satisfies CountryPageAnswer,
    { delay },
  );
const press = (name: string, role: 'button' | 'link') =>
  fireEvent.press(screen.getByRole(role, { name }), { nativeEvent: {} });

test('a stranger reads the page of South Africa and goes on to offers, answers and the login', async () => {
  answer('za', { hero_head: 'Bitcoin in South Africa' });
  const { moves } = openPage(countryPage, { country: 'za' });
  expect(await screen.findByText('Bitcoin in South Africa')).toBeOnTheScreen();
  press('Capitec', 'link');
  expect(moves.at(-1)).toMatchObject({ payload: { mode: 'btc', type: 'buy' }, query: { payment_methods: 'Capitec' } });
  press('Create account', 'button');
  expect(moves.at(-1)).toEqual({ type: 'root.login' });
  // The title is found with its tags in it, so markup in a question is shown as plain text and not
  // interpreted.
  press('Is it <i>fast</i>?', 'button');
  expect(screen.getByText('As fast as your bank.')).toBeOnTheScreen();
  // The answer does list South Africa, but the page leaves out the country it is about.
  expect(screen.queryByRole('link', { name: 'South Africa' })).toBeNull();
});

test('whoever has an account is not asked to create one', async () => {
  answer('za', {});
  openPage(countryPage, { country: 'za' }, {});
  expect(await screen.findByText('converter_head')).toBeOnTheScreen();
  expect(screen.queryByText('Create account')).toBeNull();
  expect(screen.queryByText('Join us')).toBeNull();
});

test('each country shows its own page, whichever answer comes last', async () => {
  // This answer takes 60 ms and so arrives after Nigeria's, though it was asked for first.
  answer('za', { hero_head: 'South Africa first' }, 60);
  answer('ng', { hero_head: 'Now Nigeria', local_fiat: 'NGN' });
  const { turnTo } = openPage(countryPage, { country: 'za' });
  turnTo({ country: 'ng' });
  expect(await screen.findByText('Now Nigeria')).toBeOnTheScreen();
  // Waiting 80 ms outlasts the late answer, and act lets its updates settle before the next check.
  await act(() => new Promise(resolve => setTimeout(resolve, 80)));
  expect(screen.getByText('Now Nigeria')).toBeOnTheScreen();
  // This button belongs to pages in ZAR, and Nigeria's page has NGN.
  expect(screen.queryByText('Create account')).toBeNull();
});

test('a country without a page says so, and can be asked again', async () => {
  server.refuses('/api/v1/sublanding_pages', 'There is no page for this country yet.');
  openPage(countryPage, { country: 'gb' });
  expect(await screen.findByText('There is no page for this country yet.')).toBeOnTheScreen();
  // The new answer has to be in place before the press asks again.
  answer('gb', { hero_head: 'Hello Britain' });
  press('Try again', 'button');
  expect(await screen.findByText('Hello Britain')).toBeOnTheScreen();
});
