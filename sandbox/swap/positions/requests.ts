/*
 * Connects the API's routes for liquidity positions to the list, which finds and reads them, and
 * to the course, which changes them. Routes for positions take the user from the request first,
 * and a single position is looked up by user and ref together, so nobody reaches somebody else's.
 * Another route proposes a range around a pool's present price, and the operator gets a switch
 * that makes the next change fail.
 */
import type { AmmPositionRequest } from '@/features/swap/liquidity/records';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { marketPrices } from '../../market';
import { poolStates } from '../../market/pools';
import { positionCourse } from './course';
import { openPosition } from './newPosition';
import { isUnderWay, type Position } from './position';
import { positionList } from './positionList';

type Ref = { Params: { ref: string } };

/**
 * The tabs split the positions in two without overlap: stopped and aborted ones are closed, those
 * in any other status are open.
 */
const isOfTab: Record<string, (position: Position) => boolean> = {
  opening: isUnderWay,
  closed: position => !isUnderWay(position),
};
/** Most people choose a fifth below the price to a fifth above it. */
const COMMON_WIDTH = 1800;

/** Putting money into pools, and taking it out with what it has earned. */
export const positionRequests: SandboxFeature = sandbox => {
  const { api, operator } = sandbox;
  const positions = positionList(sandbox);
  const course = positionCourse(sandbox);

  api.get<{ Querystring: PageQuery & { tabStatus?: string } }>('/api/v1/amm_positions', async request => {
    const { query } = request;
    // Without a tab no entry is found here, and the whole list is shown. The filter runs before
    // the paging, so pages are cut from the matching positions only.
    const found = positions.of(signedIn(request)).filter(isOfTab[query.tabStatus ?? ''] ?? (() => true));
    const { items, meta } = pageOf(found, query);
    return { amm_positions: items.map(positions.read), meta };
  });
  api.get<Ref>('/api/v1/amm_positions/:ref', async request =>
    positions.read(positions.own(signedIn(request), request.params.ref)),
  );
  api.post<{ Body: AmmPositionRequest }>('/api/v1/amm_positions', async request => {
    const user = signedIn(request);
    // The answer comes while the position is still awaiting its start; the ref is what the caller
    // needs to follow it.
    return { ref: openPosition(sandbox, user, request.body).facts.ref };
  });
  api.put<Ref>('/api/v1/amm_positions/:ref/remove', async request => {
    // Throws for an unknown ref, so the course is never called without a position.
    const position = positions.own(signedIn(request), request.params.ref);
    course.remove(position);
    return true;
  });
  api.post<Ref>('/api/v1/amm_positions/:ref/harvest', async request => {
    const position = positions.own(signedIn(request), request.params.ref);
    course.harvest(position);
    return true;
  });

  api.get<{ Querystring: { token0?: string; token1?: string } }>(
    '/api/v1/amm_pools/common_tick_range',
    async ({ query }) => {
      // The order of the coins counts: btc with usdt is found, usdt with btc is not.
      const pool = poolStates(marketPrices(sandbox)).find(
        ({ token0, token1 }) => token0 === query.token0 && token1 === query.token1,
      );
      if (!pool) return refuse('There is no pool for these two.', 'Không có bể cho cặp này.');
      // Rounds to the nearest usable tick. With a spacing of 60, tick 110,050 gives 110,040 and a
      // range from 108,240 to 111,840. Both ends pass the check in `openPosition` only where the
      // width, too, is a multiple of the spacing.
      const middle = Math.round(pool.current_tick / pool.tick_spacing) * pool.tick_spacing;
      return { tick_lower: middle - COMMON_WIDTH, tick_upper: middle + COMMON_WIDTH };
    },
  );

  operator.add({
    name: 'refuse-position',
    group: 'Swaps',
    label: 'Refuse the next change of money in a pool',
    run: course.refuseNext,
  });
};
