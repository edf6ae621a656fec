/*
 * Collects the funds of all pages into one list, asking for one page after another.
 */
import { get } from '@/core/http';
import { defineLoad } from '@/core/load';
import type { EarnFund, EarnFundPage } from '@/features/invest/earn/records';

/** Every fund says what it costs. */
export const fundFees = defineLoad('fundFees', () => fundsFrom(1));

async function fundsFrom(page: number): Promise<EarnFund[]> {
  const { earn_funds, meta } = await get<EarnFundPage>('/api/v1/earn_funds', { page });
  // A missing total counts as 1 and ends the recursion after the first page. If a later page
  // fails, the whole load fails.
  return page < (meta.total_pages ?? 1) ? [...earn_funds, ...(await fundsFrom(page + 1))] : earn_funds;
}
