/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { WebPage } from './WebPage.web';

// A browser draws the toolkit's views with elements of its own.
jest.mock('react-native', () =>
  Object.create(jest.requireActual('react-native'), {
    View: { value: ({ children }: { children: React.ReactNode }) => children },
  }),
);

test('a page of another site is heard in text and in records, and no other window is', async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const heard: [string, string][] = [];
  const place = document.body.appendChild(document.createElement('div'));
  const root = createRoot(place);
  await act(async () =>
    root.render(<WebPage title="Check" address="https://faces.test/" onMessage={(...said) => heard.push(said)} />),
  );
  const source = place.querySelector('iframe')?.contentWindow;
  const say = (from: MessageEventSource | null | undefined, data: unknown) =>
    window.dispatchEvent(new MessageEvent('message', { source: from, data, origin: 'https://faces.test' }));

  say(source, 'hello');
  say(source, { eventName: 'ld_service.cancel' });
  say(source, { number: 1n }); // a record, but none that can be written down
  say(window, 'I am the service');
  expect(heard).toEqual([
    ['hello', 'https://faces.test'],
    ['{"eventName":"ld_service.cancel"}', 'https://faces.test'],
  ]);
  await act(async () => root.unmount());
});
