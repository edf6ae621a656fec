/*
 * Maps the names of the investment, fund and loan pages to their addresses. Pages navigate by
 * these names, and `pages.ts` uses them to find the module to load. A pattern in brackets limits a
 * parameter: `\w+\d+` needs at least two characters and a digit at the end, so "ab12" fits and "7"
 * does not. The detail page's `ref` is optional, and without it that page shows `NotFoundPage`.
 */
import type { RoutesMap } from '@/core/location/records';

const lending = ['lending'];
const fixedLending = ['fixed-lending'];
/**
 * `as const` keeps the type of `access` at the literal 'user'; without it, it would widen to
 * string.
 */
const forUsers = { access: 'user' } as const;

/** Money that works: investments, funds and loans. */
export const routes = {
  'root.dashboard.investments': { url: '/dashboard/investments', data: forUsers },
  'root.invest': { url: '/investments' },
  'root.investmentDetails': {
    url: '/investments/:ref(\\w+\\d+)/:usdt_getting_method(deposit|trade)?',
    data: { access: 'user', title: 'main_title_investment_details', noTitle: true },
  },
  'root.investmentCreate': { url: '/investments/create/:coin', data: { noSEO: true } },
  'root.investmentCreateProceed': {
    url: '/investments/create-proceed',
    data: { access: 'user', noSEO: true, leadsOn: true, title: 'create_investment_proceed_title' },
  },
  'root.earnFundDetails': { url: '/fund/:id(\\d+)' },
  'root.earnRebalanceHistory': { url: '/fund-rebalance-history/:fundId(\\d+)' },
  'root.earnTransactions': {
    url: '/fund-transactions/:fundId(\\d+)/:type(deposit|withdrawal)',
    data: { access: 'user' },
  },
  'root.lending': { url: '/', modes: lending },
  'root.lending.forms': { url: '/forms/:currency?', modes: lending },
  'root.lending.transactions': { url: '/transactions', modes: lending, data: { access: 'user' } },
  'root.lending.my-assets': { url: '/my-assets', modes: lending, data: { access: 'user' } },
  'root.lending.transaction-detail': {
    url: '/transaction-detail/:ref(\\w+\\d+)?',
    modes: lending,
    data: { access: 'user' },
  },
  'root.fixedLending.form': {
    url: '/form/:borrowCurrency(\\w+)_:collateralCurrency(\\w+)?',
    modes: fixedLending,
  },
  'root.fixedLending.addCollateral': { url: '/add-collateral/:ref?', modes: fixedLending },
  'root.fixedLending.repay': { url: '/repay/:ref?', modes: fixedLending },
} satisfies RoutesMap;
