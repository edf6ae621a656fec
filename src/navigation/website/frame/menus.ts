/** What the header's buttons open. It comes when the first of them is pressed. */
export { MarketChoice } from './MarketChoice';
export { OwnPages } from './OwnPages';
export { PhoneMenu } from './PhoneMenu';
