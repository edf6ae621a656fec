/** What a user may do with each currency, and which wallets are listed in which order. */
export * from './capabilities';
export * from './itemRules';
export * from './newFeatures';
export * from './settings';
export { useCheckIsOperationDisabled } from './useCheckIsOperationDisabled';
export { useHidesEmpty } from './useHidesEmpty';
export {
  baseWalletList,
  createCurrencyAccountSelector,
  createFilteredDataSelector,
  narrowed,
  useFilteredData,
  useFirstWallet,
} from './walletList';
