/*
 * Fills the book with the first offers, sets the exchange's own people and the news going, and
 * serves the public list and single offers. The list is filtered by country, sorted and then cut
 * into pages, and each offer is read from the book at the moment of the request.
 */
import type { MissionOffer } from '@/features/missions/records';
import { type PageQuery, pageOf } from '../../core/paging';
import type { SandboxFeature } from '../../core/sandbox';
import { firstOffers } from './firstOffers';
import { inhabitants } from './inhabitants';
import { missionBook } from './missionBook';
import { isOpen, type OfferedMission, placesOf } from './offeredMission';
import { offerNews } from './offerNews';

const PER_PAGE = '10';

/** Missions for everybody who looks for one. */
export const publicOffers: SandboxFeature = sandbox => {
  const { api, clock, operator } = sandbox;
  operator.hint('Missions', 'The one whose title begins with "Strict" takes nobody.');
  const book = missionBook(sandbox);
  firstOffers(sandbox);
  inhabitants(sandbox);
  offerNews(sandbox);

  api.get<{ Querystring: PageQuery & { country_code?: string } }>('/api/v1/mission_offers', async ({ query }) => {
    const { country_code = '', page } = query;
    const offered = book
      .all()
      .filter(({ facts: { country_codes: codes } }) => !codes.length || codes.includes(country_code));
    const mayStart = (one: OfferedMission) =>
      isOpen(one.facts, clock.now()) && placesOf(one).taken < Number(one.facts.total_slots);
    // Offers that are full or over go to the end, and both halves stay newest first. In Vietnam's
    // first list, 5 (full) and 3 (over) come last.
    const sorted = [...offered.filter(mayStart), ...offered.filter(one => !mayStart(one))];
    const { items, meta } = pageOf(sorted, { page, per_page: PER_PAGE });
    // Read without a person, so the fields about the current user are null, unlike in the route
    // for one offer.
    return { mission_offers: items.map(one => book.read(one)), meta };
  });
  api.get<{ Params: { id: string } }>(
    '/api/v1/mission_offers/:id',
    async ({ params, user }): Promise<MissionOffer> => book.read(book.find(params.id), user),
  );
};
