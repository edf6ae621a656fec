import type { ComponentProps, ReactNode } from 'react';
import { toLowerCase } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';
import type { ActionCreator } from '@/core/store/action';
import { translate } from '@/i18n';
import { useLiveList } from '@/navigation/location/useLiveList';
import { pagedHistory } from './pagedHistory';

interface Payment {
  id: number;
}
/** What the store holds. Until the payments of this wallet are asked for, they are those of the one before. */
interface Shown {
  currency?: string;
  loading: boolean;
  errorLoading: boolean;
  meta?: PagingMeta | null;
}

const PaymentPages = pagedHistory<Payment>(5);

interface MoneyHistoryProps<One extends Payment> extends Pick<ComponentProps<typeof PaymentPages>, 'emptyMessageKey'> {
  coinCurrency: string;
  shown: Shown;
  payments: One[];
  renderItem(payment: One): ReactNode;
  subscribe: ActionCreator<[]>;
  unsubscribe: ActionCreator<[]>;
  onLoad(wanted: { page?: number; currency: string }): void;
}

/** What was paid into a money wallet, or out of it: page by page and live. */
export function MoneyHistory<One extends Payment>({
  coinCurrency,
  shown,
  payments,
  subscribe,
  unsubscribe,
  onLoad,
  ...rows
}: MoneyHistoryProps<One>) {
  const load = (params: object) => onLoad({ ...params, currency: coinCurrency });
  useLiveList({ subscribe, unsubscribe, reload: load });
  const isOwn = shown.currency === toLowerCase(coinCurrency);
  return (
    <PaymentPages
      {...rows}
      currency={coinCurrency}
      items={isOwn ? payments : []}
      keyOf={({ id }) => id}
      meta={isOwn ? shown.meta : undefined}
      isLoading={!isOwn || shown.loading}
      failure={shown.errorLoading ? translate('fetching_data_error') : null}
      onLoad={load}
    />
  );
}
