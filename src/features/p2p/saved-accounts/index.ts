/** The accounts at which somebody was paid before, offered wherever they say where to pay them. */
export { AccountRow } from './AccountRow';
export { savedAccountsFeature } from './feature';
export {
  type AccountDetails,
  accountFieldsIn,
  accountName,
  detailsIn,
  isSameAccount,
  useSavedAccounts,
} from './useSavedAccounts';
