/*
 * Draws every page of the catalogue and checks that it shows its title and nests no control inside
 * another. It also checks that each component exported by the three UI indexes has a page, and
 * that switches and handlers work from the panel through to the example and the log.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import * as components from '@/ui/classic';
import * as kit from '@/ui/kit';
import * as shared from '@/ui/shared';
import { CatalogueStoreProvider } from './CatalogueStoreProvider';
import { PageView } from './PageView';
import { partsOf } from './page';
import { groups } from './pages';

const pages = groups.flatMap(group => group.pages);
beforeEach(() => {
  jest.spyOn(Image, 'getSize').mockImplementation(() => {});
});

/**
 * Draws a page by its name inside the catalogue's store. A misspelt name throws at once instead of
 * failing later on an empty screen.
 */
const open = async (name: string) => {
  const page = pages.find(one => one.name === name);
  if (!page) throw new Error(`No page is called ${name}.`);
  render(<PageView page={page} />, { wrapper: CatalogueStoreProvider });
  await act(async () => {}); // some fetch their code
};

/**
 * The part of a rendered node that the search below reads.
 */
interface Drawn {
  type: unknown;
  props: Record<string, unknown>;
  children: (Drawn | string)[];
}

/** To an iPhone's screen reader, what can be pressed is one piece: it never finds a control inside of it. */
const findControlsInside = (node: Drawn, outer?: string): string[] => {
  // Walks down the tree and passes on the name of the nearest control around each node. A field
  // labelled Amount without a role, inside a button labelled Row, gives: TextInput "Amount" in
  // button "Row". Types are compared as strings, so only host elements count, not the components
  // that wrap them.
  const { accessible, onClick, role, accessibilityLabel } = node.props;
  const isControl = node.type === 'TextInput' || (node.type === 'View' && accessible === true && onClick !== undefined);
  const name = isControl ? `${role ?? node.type} "${accessibilityLabel ?? ''}"` : outer;
  const inside = node.children.flatMap(child => (typeof child === 'string' ? [] : findControlsInside(child, name)));
  return isControl && outer ? [`${name} in ${outer}`, ...inside] : inside;
};

test.each(pages.map(({ name }) => name))('%s is drawn', async name => {
  await open(name);
  expect(screen.getAllByText(pages.find(page => page.name === name)?.title ?? name).length).toBeGreaterThan(0);
  // Where a page has a trigger, it is pressed so that what it opens is searched for nested
  // controls too.
  const [trigger] = screen.queryAllByRole('button', { name: 'Trigger' });
  if (trigger) fireEvent.press(trigger);
  await act(async () => {});
  expect(findControlsInside(screen.UNSAFE_root)).toEqual([]);
});

/** The components that have a page. Where both families have one of a name, the page says which it shows. */
const withPage = new Set(
  groups.flatMap(group =>
    group.pages.flatMap(page => {
      // In a spread the last one wins, so a name found in several indexes resolves to the kit's
      // member on kit pages and to the classic one elsewhere.
      const isOfKit = group.name.startsWith('Kit') || page.name.startsWith('Kit');
      const members: Record<string, unknown> = isOfKit
        ? { ...components, ...shared, ...kit }
        : { ...kit, ...shared, ...components };
      return partsOf(page).map(([name]) => members[name]);
    }),
  ),
);
/**
 * The name has to start with a capital and contain a small letter, which lets VText through but
 * not a constant such as COLORS. Memoized components are objects, not functions, hence the second
 * check.
 */
const isComponent = (name: string, member: unknown) =>
  /^[A-Z]\w*[a-z]/.test(name) &&
  (typeof member === 'function' || (member as { $$typeof?: symbol }).$$typeof === Symbol.for('react.memo'));

test.each(Object.entries({ kit, components, shared }))('every component of %s has a page', (_, index) => {
  // Compared by identity, not by name: two different components called the same each need a page.
  const missing = Object.entries(index).filter(([name, member]) => isComponent(name, member) && !withPage.has(member));
  expect(missing.map(([name]) => name)).toEqual([]);
});

// The dialog's close button has to reach the panel's value; otherwise the switch would stay on
// with nothing open.
test('what a switch opened over the page sets it back when it closes', async () => {
  await open('QrDialog');
  fireEvent(screen.getByLabelText('open'), 'valueChange', true);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});

test('a handler is there only while its switch is on, and its calls are logged', async () => {
  await open('Checkbox');
  // Without a handler the checkbox is disabled, which shows that the switch starts off.
  expect(screen.getByRole('checkbox')).toBeDisabled();
  fireEvent(screen.getByLabelText('has onChange'), 'valueChange', true);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByText('onChange(true)')).toBeOnTheScreen();
});
