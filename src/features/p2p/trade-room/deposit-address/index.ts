/** Where a seller sends the coin for a trade that is not in their wallet. */
export { TradeDepositAdressContainer } from './TradeDepositAdressContainer';
