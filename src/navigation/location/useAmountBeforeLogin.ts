import { useEffect, useState } from 'react';
import { useRouteLocation } from './hooks';
import { updateUrlQuery } from './urlQuery';
import { useLoginHere } from './useLoginHere';

const NAME = 'amount';

/** What somebody typed into a form before they had to log in. The way back names it, once: then it is theirs to change. */
export function useAmountBeforeLogin() {
  const here = useRouteLocation();
  const [typed] = useState(() => (Number(here.query[NAME]) > 0 ? String(here.query[NAME]) : ''));
  useEffect(() => {
    if (typed) updateUrlQuery(here, NAME, undefined);
  }, []);
  return typed;
}

/** Like `useLoginHere`, and what was typed stands there again afterwards. */
export const useLoginWithAmount = (amount: string, { payload, query }: Parameters<typeof useLoginHere>[0] = {}) =>
  useLoginHere({ payload, query: { ...query, [NAME]: amount || undefined } });
