/*
 * Sends example files to the upload, message and application paths and checks which are taken,
 * then checks who may open a stored file. Requests go through one shared exchange, as a named user
 * or as nobody. The access tests depend on their order: a file is first shown to be closed to
 * others, then somebody reads the chat or article that contains it, and then it is opened again.
 */
import { exampleFile, formWith } from '../exampleFiles';
import { useExchange } from '../testing';

const exchange = useExchange();
const pathOf = (address: string) => new URL(address).pathname;
/**
 * Without a username the request is made by nobody who is signed in. The status is enough here,
 * since a refusal and a missing file both answer 404.
 */
const open = async (address: string, username?: string) => (await exchange.as(username)('GET', pathOf(address))).status;

test.each([
  ['/api/v1/files', ['png', 'mp4'], ['pdf', 'exe']],
  ['/api/v1/uploaded_documents', ['png', 'mp4', 'pdf'], ['exe']],
  ['/api/v1/videos', ['mp4'], ['png', 'pdf', 'exe']],
  ['/api/v1/messages', ['png'], ['mp4', 'pdf', 'exe']],
  ['/api/v1/mission_offer_applications', ['png'], ['exe']],
])('%s takes a file for what it is, whatever it is called', async (path, taken, refused) => {
  const fields = { receiver_username: 'chidi', mission_offer_id: '12' };
  const send = (kind: string) => {
    // Name and type say PNG for each kind, so the bytes alone can tell the files apart: for "pdf",
    // the content of photo.pdf goes out as photo.png.
    const { body, headers } = formWith(
      { ...exampleFile(`photo.${kind}`), name: 'photo.png', mimeType: 'image/png' },
      fields,
    );
    return exchange.as('linh')('POST', path, body, headers);
  };
  // The kind stands in both arrays so that a failure shows which file it was about.
  for (const kind of taken) expect([kind, (await send(kind)).status]).toEqual([kind, 200]);
  for (const kind of refused) {
    const { status, body } = await send(kind);
    expect([kind, status, body.message]).toEqual([
      kind,
      422,
      expect.stringMatching(/^We can't open this file. Choose/),
    ]);
  }
});

test('a picture without its end is refused in words that help', async () => {
  const photo = exampleFile('photo.png');
  // The first 50 bytes still begin like a picture, so this gets another message than a file of the
  // wrong kind.
  const { body, headers } = formWith({ ...photo, buffer: photo.buffer.subarray(0, 50) });
  const answer = await exchange.as('linh')('POST', '/api/v1/files', body, headers);
  expect([answer.status, answer.body.message]).toEqual([
    422,
    expect.stringMatching(/^Part of this picture is missing/),
  ]);
});

test('papers open for their owner alone, and no address of them helps anybody else', async () => {
  const paper = await exchange.upload('linh', 'passport.png');
  const own = await exchange.as('linh')('GET', pathOf(paper));
  expect([own.status, own.headers['cache-control']]).toEqual([200, 'private, no-store']);

  // Whoever got hold of the address has the exchange say it, and hands it in as their own.
  const chidi = exchange.as('chidi');
  const id = /[A-Z2-9]{24}/.exec(paper)?.[0] ?? '';
  // The second loses its mark on the way, the third its first line.
  for (const content of [`See ${paper}`, id.replace(/^./, '$&\uE000'), `\n${id}`]) {
    const letter = { receiver_username: 'thandi', content };
    expect((await chidi('POST', '/api/v1/messages', letter)).status).toBe(404);
  }
  // The name of a file is a text that its sender chooses and that is given back when the file is
  // opened, so an id in it is refused like one in a message.
  const named = formWith({ ...exampleFile('photo.png'), name: `${id}.png` }, {});
  expect((await chidi('POST', '/api/v1/files', named.body, named.headers)).status).toBe(404);
  const picture = { receiver_username: 'thandi', file_url: paper };
  expect((await chidi('POST', '/api/v1/messages', picture)).status).toBe(404);
  // This answer isn't checked. What counts is that the paper is still closed on the next line.
  await chidi('GET', `/api/v1/offers?username=${encodeURIComponent(paper)}`);
  expect([await open(paper, 'chidi'), await open(paper)]).toEqual([404, 404]);
});

test('a picture in a chat is one that was sent to us, and opens for both', async () => {
  const linh = exchange.as('linh');
  const proof = await exchange.upload('linh', 'receipt.png');
  const send = (file_url: string) => linh('POST', '/api/v1/messages', { receiver_username: 'chidi', file_url });
  expect((await send('https://evil.example/uploads/receipt.png')).status).toBe(422);
  // The host doesn't matter, the path does: with the path of a real upload the same foreign host
  // is accepted, and the answer holds the exchange's own address.
  const { body } = await send(`https://evil.example${pathOf(proof)}`);
  expect(body.attachment_full_url).toBe(proof);

  expect(await open(proof, 'chidi')).toBe(404); // has not heard of it yet
  // Chidi's reading of the chat is what opens the file for him. Without this request the next line
  // would get 404 for him too.
  await exchange.as('chidi')('GET', '/api/v1/messages?receiver_username=linh');
  expect([await open(proof, 'chidi'), await open(proof, 'thandi'), await open(proof)]).toEqual([200, 404, 404]);
});

test('the pictures of an article are there for everybody who reads it', async () => {
  const picture = await exchange.upload('linh', 'graph.png');
  const article = { title: 'What I learned in a year', content: `![Graph](${picture})`, country_code: 'vn' };
  await exchange.as('linh')('POST', '/api/v1/posts/submit', article);
  exchange.sandbox.clock.advance(16_000);
  // Neither sending the article nor the time that passed opens its picture.
  expect(await open(picture)).toBe(404);
  const { posts } = (await exchange.as()('GET', '/api/v1/posts?country_code=vn&group=discussion')).body;
  // The picture is asked for again after both the list and the article were read, by somebody who
  // isn't signed in.
  await exchange.as()('GET', `/api/v1/posts/${posts[0].id}`);
  expect(await open(picture)).toBe(200);
});
