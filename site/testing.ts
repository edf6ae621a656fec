import { readFileSync } from 'node:fs';
import { askWithin } from '../sandbox/core/pages';
import { useExchange } from '../sandbox/testing';
import { headOf, writeHead } from './headOf';
import { inCountry } from './inCountry';
import type { First } from './records';
import { routerOf } from './router';
import { openVisit } from './visit';

const templateOf = (name: string) => readFileSync(`public/${name}.html`, 'utf8');

/** A played exchange, and what pages begin with before it. */
export function useSite() {
  const exchange = useExchange();
  return {
    exchange,
    /** What one of the first views makes of an address, with all that search engines are told. */
    viewOf: (first: First) => async (url: string) => {
      const ask = askWithin(exchange.sandbox.api, 'localhost');
      const visit = openVisit({ url, headers: {} }, { address: 'https://localhost', settings: {}, ask });
      const draw = await first(visit);
      const reader = await visit.reader();
      if (!draw || !reader) return;
      const view = inCountry(reader.env, () => draw(templateOf));
      const head = headOf(reader, (await routerOf(reader.env))(url), view);
      return { ...view, title: head.title, head: writeHead(head, view.tags) };
    },
  };
}
