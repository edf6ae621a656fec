/** Buying the coin that something lacks: an investment, or a merchant's charge. */
export { isBringingCoin, TradableBuyingTrade, useFoundNobody } from './TradableBuyingTrade';
