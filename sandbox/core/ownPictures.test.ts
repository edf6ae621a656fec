/*
 * Checks that of a picture's address only the id of an uploaded file counts. The table names a
 * foreign picture in four kinds of request, each refused with 422. The second test does so within
 * the text of an article, then sends a real upload under a foreign host and finds it stored as a
 * bare path, while the plain link beside it stays unchanged.
 */
import { useExchange } from '../testing';

const exchange = useExchange();
/**
 * It has the shape of an upload address, so it is refused for want of such a file, not for its
 * path.
 */
const spy = 'https://spy.example/uploads/a.png';
const bankless = { country_code: 'vn', payment_method: 'Alipay', alipay_email: 'linh@example.com' };

test.each<[string, 'POST' | 'PUT', string, object]>([
  ['a shop', 'PUT', '/api/v1/merchant_profiles', { logo_url: spy }],
  ['an article', 'POST', '/api/v1/posts/submit', { title: 'What I learned', content: 'a', cover_image_url: spy }],
  ['a room', 'POST', '/api/v1/mining_rooms/create_room', { avatar_url: spy, mining_room_template_id: 1 }],
  ['an account', 'POST', '/api/v1/my_payment_methods/create', { ...bankless, alipay_qr_url: spy }],
])('no picture of %s lies on a host that learns who looks at it', async (_, method, path, body) => {
  const answer = await exchange.as('chidi')(method, path, body);
  expect(answer.status).toBe(422);
  expect(answer.text).toMatch(/picture/);
});

test('pictures within an article lie with us too, whatever host was named', async () => {
  const linh = exchange.as('linh');
  const send = (content: string) =>
    linh('POST', '/api/v1/posts/submit', { title: 'What I learned in a year', content, country_code: 'vn' });
  // An address of our own that is no upload is refused as well, and so is an unquoted one without
  // a scheme.
  for (const picture of [
    `![](${spy})`,
    `<b><img src="${spy}"></b>`,
    '![](/api/v1/users/me)',
    '<img src=//spy.example/a>',
  ])
    expect((await send(`A lot ${picture}`)).status).toBe(422);

  const [path = ''] = /\/uploads\/.*/.exec(await exchange.upload('linh', 'a.png')) ?? [];
  expect((await send(`![](https://spy.example${path}) [more](${spy})`)).status).toBe(200);
  exchange.sandbox.clock.advance(16_000);
  const [{ id }] = (await linh('GET', '/api/v1/posts?country_code=vn&group=discussion')).body.posts;
  expect((await exchange.as()('GET', `/api/v1/posts/${id}`)).body.content).toBe(`![](${path}) [more](${spy})`);
  expect((await exchange.as()('GET', path)).status).toBe(200);
});
