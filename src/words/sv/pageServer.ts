import { company } from './company';
import { core } from './core';
import { forum } from './forum';
import { home } from './home';
import { homeLandings } from './homeLandings';
import { navigation } from './navigation';
import { navigationHeads } from './navigationHeads';
import { p2pMarket } from './p2pMarket';
import { ui } from './ui';

export { amlText } from './policies/amlText';

/** What the server writes into pages, before there is any code. */
export const written = {
  ...core,
  ...ui,
  ...navigation,
  ...navigationHeads,
  ...p2pMarket,
  ...company,
  ...forum,
  ...home,
  ...homeLandings,
};
