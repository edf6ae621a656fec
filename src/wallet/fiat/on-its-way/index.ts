/** How a page shows money between a bank and the wallet. */
export { MoneyNow } from './MoneyNow';
export { WrapperContent } from './WrapperContent';
