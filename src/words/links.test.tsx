import { Children, isValidElement, type ReactNode } from 'react';
import { setEnvConfig } from '@/core/env/globals';
import { NOT_FOUND } from '@/core/location/actions';
import type { Table } from '@/i18n/table';
import { matchAddress } from '@/navigation/router/address';
import { languages } from '.';

const areas = ['home', 'forum', 'news', 'swap', 'pool', 'lending', 'invest', 'mission', 'kovra', 'nft'];

beforeAll(() =>
  setEnvConfig({
    coinCurrencyConfig: { coin_currencies: ['btc', 'usdt'], coin_names: {}, not_coin_modes: areas },
    serverEnv: { current_country: 'vn', countries: ['vn', 'ng'] },
  }),
);

interface Props {
  children?: ReactNode;
  href?: string;
}

/**
 * Walks elements that were created but not rendered, so it sees links passed as children, not ones
 * a component adds itself. "/kyc" is kept; an address starting with "https:" is dropped, though
 * its children are still searched.
 */
const linksIn = (node: ReactNode): string[] =>
  Children.toArray(node).flatMap(piece => {
    if (!isValidElement<Props>(piece)) return [];
    const { href, children } = piece.props;
    return [...(href?.startsWith('/') ? [href] : []), ...linksIn(children)];
  });

test.each(Object.keys(languages))('every link to our own pages in "%s" opens one', async code => {
  const language = await languages[code]?.();
  const areas = await Promise.all(Object.values(language?.later ?? {}).map(load => load()));
  const words: Table = Object.assign({}, language?.first, ...areas);
  // Answers whatever field an entry reads with its name in braces, so amount becomes "{amount}"
  // and no entry needs its own sample values.
  const params = new Proxy({}, { get: (_, name) => `{${String(name)}}` });
  const links = Object.values(words).flatMap(entry => (typeof entry === 'function' ? linksIn(entry(params)) : []));
  // Without this, a language whose links were not found at all would pass, as an empty list has no
  // bad links.
  expect(links.length).toBeGreaterThan(10);
  expect(links.filter(link => matchAddress(link).type === NOT_FOUND)).toEqual([]);
});
