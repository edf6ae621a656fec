/** What each way of sending a coin asks for, and the field for an address. */
export { AddressEntry } from './AddressEntry';
export { CreateVoucherForm } from './CreateVoucherForm';
export { DonateToPhoneNumberForm } from './DonateToPhoneNumberForm';
export { DonateToUsernameForm } from './DonateToUsernameForm';
export { LuckyMoneyForm } from './LuckyMoneyForm';
export { WithdrawalToWalletForm } from './WithdrawalToWalletForm';
