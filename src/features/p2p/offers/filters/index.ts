/** By what the offers of the market are filtered: country, ways to pay, kinds of gift cards. */
export { ItemSelection, type ItemSelectionProps } from './ItemSelection';
export { formatP2pGcUrl } from './marketTypes';
export { PaymentSettingsBar, PaymentSettingsBar as default } from './PaymentSettingsBar';
export { Pill } from './Pill';
