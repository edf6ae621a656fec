/** @jest-environment jsdom */
import { TextEncoder } from 'node:util';
import { act, createRef } from 'react';
import { createRoot } from 'react-dom/client';
import { WebPage } from './WebPage.web';
import type { WebPageHandle, WebPagePurpose } from './webPageRecord';

// Browsers have it, and what reads addresses here needs it.
Object.assign(globalThis, { TextEncoder });

// A browser draws the toolkit's views with elements of its own.
jest.mock('react-native', () =>
  Object.create(jest.requireActual('react-native'), {
    View: { value: ({ children }: { children: React.ReactNode }) => children },
  }),
);

test('a page of another site is heard in text and in records, and no other window is', async () => {
  // React warns about act unless this is set. It stays set for the tests that follow.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const heard: [string, string][] = [];
  const place = document.body.appendChild(document.createElement('div'));
  const root = createRoot(place);
  await act(async () =>
    root.render(<WebPage title="Check" address="https://faces.test/" onMessage={(...said) => heard.push(said)} />),
  );
  const source = place.querySelector('iframe')?.contentWindow;
  // The origin is the same in all four messages, so what is heard depends on the source and the
  // data alone.
  const say = (from: MessageEventSource | null | undefined, data: unknown) =>
    window.dispatchEvent(new MessageEvent('message', { source: from, data, origin: 'https://faces.test' }));

  say(source, 'hello');
  say(source, { eventName: 'ld_service.cancel' });
  // JSON.stringify throws on a BigInt. The message has to be dropped without keeping the next one
  // from being handled.
  say(source, { number: 1n }); // a record, but none that can be written down
  say(window, 'I am the service');
  // A text arrives as it was sent, a record as its JSON, both with the origin of the event.
  expect(heard).toEqual([
    ['hello', 'https://faces.test'],
    ['{"eventName":"ld_service.cancel"}', 'https://faces.test'],
  ]);
  await act(async () => root.unmount());
});

test('what is meant for the website reaches it alone, and it tells where it goes', async () => {
  const place = document.body.appendChild(document.createElement('div'));
  const root = createRoot(place);
  const view = createRef<WebPageHandle>();
  // Moves and questions go into one list, so their order is checked too.
  const went: string[] = [];
  await act(async () =>
    root.render(
      <WebPage
        ref={view}
        title="Site"
        purpose="website"
        address="https://a.test/"
        onNavigate={address => went.push(address)}
        onRequest={(address, { navigationType = 'link' } = {}) => {
          // The address is written down before the refusal, which shows that the question was
          // asked even though nothing is opened.
          went.push(`may I? ${address} (${navigationType})`);
          return false;
        }}
      />,
    ),
  );
  const page = place.querySelector('iframe')?.contentWindow as Window;
  // The empty implementation records what would be sent and delivers nothing.
  const post = jest.spyOn(page, 'postMessage').mockImplementation();
  const speak = (origin: string, data: unknown) =>
    window.dispatchEvent(new MessageEvent('message', { source: page, data, origin }));

  // Two refusals follow. At first no origin is known for the frame; then the last to speak is
  // pay.test, which is not among the sites the text is meant for.
  view.current?.say('before it has spoken', ['https://a.test']);
  speak('https://pay.test', 'I stand here now');
  view.current?.say('SOCIAL_AUTH*1:token', ['https://a.test']);
  expect(post).not.toHaveBeenCalled();
  // With this message a.test is the one that spoke last, so the GOBACK: below may be sent. Its
  // address goes to onNavigate without a question, while the outside address after it is asked
  // about.
  speak('https://a.test', { pageMove: { address: 'https://a.test/btc', isOpen: true } });
  speak('https://a.test', { pageMove: { address: 'https://shop.test/', isOutside: true } });
  view.current?.say('GOBACK:', ['https://b.test', 'https://a.test/']);
  expect(post.mock.calls).toEqual([[{ fromShell: 'GOBACK:' }, 'https://a.test']]);
  // splice(0) also empties the list, so the last check sees just what the form adds.
  expect(went.splice(0)).toEqual(['https://a.test/btc', 'may I? https://shop.test/ (link)']);

  // Whoever takes payments gets a form, and says nothing.
  speak('https://a.test', { pageMove: { address: 'https://pay.test/form' } });
  const frame = place.querySelector('iframe') as HTMLIFrameElement;
  // A browser gives null for the document of a frame from another origin. jsdom has loaded no such
  // page, so the test sets it by hand.
  Object.defineProperty(frame, 'contentDocument', { value: null });
  await act(async () => void frame.dispatchEvent(new Event('load')));
  // The question comes first, marked as a form. Although it was answered with false, the load that
  // follows is still told as a move to the form's address.
  expect(went).toEqual(['may I? https://pay.test/form (formsubmit)', 'https://pay.test/form']);
  await act(async () => root.unmount());
});

test('each address that it is given begins a load, as on a phone', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  const begin = jest.fn();
  // Three renders with two different addresses: the third repeats "btc" and must not begin another
  // load, hence 2 below.
  for (const path of ['', 'btc', 'btc'])
    await act(async () => root.render(<WebPage title="Site" address={`https://a.test/${path}`} onLoadStart={begin} />));
  expect(begin).toHaveBeenCalledTimes(2);
  await act(async () => root.unmount());
});

test('a page in a frame sees through the camera, and leads our window elsewhere, only where that is what it is for', async () => {
  const place = document.body.appendChild(document.createElement('div'));
  const root = createRoot(place);
  const allowedFor = async (purpose?: WebPagePurpose) => {
    await act(async () => root.render(<WebPage title="Page" address="https://other.test/" purpose={purpose} />));
    // The frame is looked up anew after each render, as a change of purpose may have replaced it.
    const frame = place.querySelector('iframe');
    // Where the element has no allow property, the attribute is read. Both permissions are joined
    // into one text for a single pattern, and a missing one becomes empty.
    return [frame?.allow ?? frame?.getAttribute('allow'), frame?.getAttribute('sandbox')].join(' ');
  };
  // Leaving the purpose out must grant as little as a film gets.
  for (const purpose of [undefined, 'film'] as const)
    expect(await allowedFor(purpose)).not.toMatch(/camera|payment|clipboard|top-navigation/);
  // The lookahead at the start refuses top-navigation anywhere in the text, and the rest demands
  // camera. The payment pattern turns this round: no camera, but leading the window elsewhere
  // after the user has acted.
  expect(await allowedFor('identityCheck')).toMatch(/^(?!.*top-navigation).*camera/);
  expect(await allowedFor('payment')).toMatch(/^(?!.*camera).*top-navigation-by-user-activation/);
  await act(async () => root.unmount());
});
