/** How a page shows money between a bank and the wallet. */
export { CancelWithdrawal } from './CancelWithdrawal';
export { MoneyNow } from './MoneyNow';
export { MoneyProgress } from './MoneyProgress';
export { NoSuchMoney } from './NoSuchMoney';
export { WrapperContent } from './WrapperContent';
