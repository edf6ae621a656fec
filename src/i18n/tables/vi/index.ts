import { account } from './account';
import { core } from './core';
import { navigation } from './navigation';
import { offers } from './offers';
import { tradeRoom } from './tradeRoom';
import { trading } from './trading';
import { ui } from './ui';
import { wallet } from './wallet';

/** Every Vietnamese text, by key. */
export const vi = {
  ...core,
  ...ui,
  ...navigation,
  ...account,
  ...offers,
  ...tradeRoom,
  ...trading,
  ...wallet,
};
