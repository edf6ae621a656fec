import type { PageList } from '@/navigation/router/pageList';

/** What somebody owns. */
export const pages: PageList = {
  'root.coin-info': () => import('./dashboard/wallets/coin-info'),
  'root.createUnblockBalanceRequest': () => import('./dashboard/wallets/unblock-request'),
  'root.currencies.details': () => import('./dashboard/details'),
  'root.dashboard.wallets': () => import('./dashboard/wallets/page'),
  'root.depositCoinDetails': () => import('./dashboard/histories/deposit-details'),
  'root.fiatDepositCreation': () => import('./fiat/deposit/creation'),
  'root.fiatDepositCreationWithAmount': () => import('./fiat/deposit/creation'),
  'root.fiatDepositCreationLinkStitchRedirect': () => import('./fiat/deposit/creation'),
  'root.fiatDepositCreationStitchLBARedirectInit': () => import('./fiat/deposit/bank-return/linking'),
  'root.fiatDepositDetailsStitchPARedirectInit': () => import('./fiat/deposit/bank-return/paying'),
  'root.fees': () => import('./coin/fees'),
  'root.fiatDepositDetails': () => import('./fiat/deposit/details'),
  'root.fiatDepositDetailsStitchPARedirect': () => import('./fiat/deposit/details'),
  'root.fiatWithdrawalCreation': () => import('./fiat/withdrawal/wizard'),
  'root.fiatWithdrawalDetails': () => import('./fiat/withdrawal/details'),
  'root.p2pBanking': () => import('./bank-accounts/linked-accounts/page'),
  'root.p2pBankingCreate': () => import('./bank-accounts/linked-accounts/page'),
  'root.withdrawalCoin': () => import('./coin/withdrawal/screens'),
  'root.withdrawalCoinDetails': () => import('./coin/withdrawal/details'),
};
