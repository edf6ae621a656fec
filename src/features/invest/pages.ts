import type { PageList } from '@/navigation/router/pageList';

/** Money that works: investments, loans and funds. */
export const pages: PageList = {
  'landing.earn': () => import('./earn/funds'),
  'landing.invest': () => import('./investments/coins/list'),
  'root.dashboard.investments': () => import('./investments/list'),
  'root.earnFundDetails': () => import('./earn/fund-details'),
  'root.earnRebalanceHistory': () => import('./earn/rebalance-history'),
  'root.earnTransactions': () => import('./earn/transactions'),
  'root.fixedLending.addCollateral': () => import('./fixed-lending/add-collateral'),
  'root.fixedLending.form': () => import('./fixed-lending'),
  'root.fixedLending.repay': () => import('./fixed-lending/repay'),
  'root.invest': () => import('./investments/coins/list'),
  'root.investmentCreate': () => import('./investments/create'),
  'root.investmentCreateProceed': () => import('./investments/create/proceed'),
  'root.investmentDetails': () => import('./investments/details'),
  'root.lending': () => import('./lending/pool'),
  'root.lending.forms': () => import('./lending/form'),
  'root.lending.my-assets': () => import('./lending/my-assets'),
  'root.lending.transaction-detail': () => import('./lending/transaction-detail'),
  'root.lending.transactions': () => import('./lending/transactions'),
};
