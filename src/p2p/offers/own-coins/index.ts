/** What somebody who sells has of the coin. */
export { OwnCoins } from './OwnCoins';
