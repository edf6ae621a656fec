import { type Feature, untilLogout } from '@/core/store';
import { watchArtuvoOrderBook } from './book/orderBookRoutine';
import { artuvoOrderBook } from './book/orderBookSlice';
import { watchArtuvoUserOrderBook } from './orders/userOrderBookRoutine';
import { artuvoUserOrderBook } from './orders/userOrderBookSlice';
import { watchNftPresale } from './presale/presaleRoutine';

/** Buying a project's NFTs of the project itself, and trading them with others. It places orders through `swapCreate`. */
export const nftTradingFeature: Feature = {
  slices: [artuvoOrderBook, artuvoUserOrderBook],
  routines: {
    watchArtuvoOrderBook: untilLogout(watchArtuvoOrderBook),
    watchArtuvoUserOrderBook: untilLogout(watchArtuvoUserOrderBook),
    watchNftPresale: untilLogout(watchNftPresale),
  },
};
