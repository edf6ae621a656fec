/**
 * Saving an address that coins go to. A page that draws the button or the sheet has `savedAddressFeature` among its
 * features, and the words of "account" and "wallet".
 */
export { CreateSavedAddressButton } from './CreateSavedAddressButton';
export { CreateSavedAddressSheet } from './CreateSavedAddressSheet';
export { savedAddressFeature } from './feature';
