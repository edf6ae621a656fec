import { useExchange } from '../../testing';

const exchange = useExchange();

test('people in Vietnam find two pages of missions, others what is offered there', async () => {
  const list = async (query: string) => (await exchange.as()('GET', `/api/v1/mission_offers?${query}`)).body;
  const first = await list('page=1&country_code=vn');
  const second = await list('page=2&country_code=vn');
  expect(first.meta).toMatchObject({ current_page: 1, total_pages: 2, total_items: 14 });
  expect([...first.mission_offers, ...second.mission_offers]).toHaveLength(14);
  expect(first.mission_offers[2]).toMatchObject({ id: 12, application_required: true, wip_count: 3, total_slots: 10 });
  expect((await list('country_code=ng')).meta.total_items).toBe(4);
});
