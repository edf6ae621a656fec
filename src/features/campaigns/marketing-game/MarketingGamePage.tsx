/*
 * Picks the page by the game in the route: "friendship-race" opens the race, other names go to
 * GameInApp.
 */
import type { PageProps } from '@/navigation';
import { FriendshipRacePage } from './friendship-race';
import { GameInApp } from './in-app';

export const FRIENDSHIP_RACE = 'friendship-race';

export const MarketingGamePage = (page: PageProps) =>
  page.match.params.game === FRIENDSHIP_RACE ? <FriendshipRacePage /> : <GameInApp {...page} hasHeader />;
