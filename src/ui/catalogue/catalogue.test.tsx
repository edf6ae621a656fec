/*
 * Draws the pages of all groups one by one, then works the controls of one page by hand. The names
 * come from the groups, so a new page is tested as soon as its group lists it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { CatalogueStoreProvider } from './CatalogueStoreProvider';
import { PageView } from './PageView';
import { groups } from './pages';

const pages = groups.flatMap(group => group.pages);
beforeEach(() => {
  jest.spyOn(Image, 'getSize').mockImplementation(() => {});
});

const open = (name: string) => {
  const page = pages.find(one => one.name === name);
  if (!page) throw new Error(`No page is called ${name}.`);
  render(<PageView page={page} />, { wrapper: CatalogueStoreProvider });
};

test.each(pages.map(({ name }) => name))('%s is drawn', name => {
  open(name);
  expect(screen.getAllByText(pages.find(page => page.name === name)?.title ?? name).length).toBeGreaterThan(0);
});

test('a handler is there only while its switch is on, and its calls are logged', () => {
  open('Checkbox');
  // Switches start off, so the page has no onChange yet.
  expect(screen.getByRole('checkbox')).toBeDisabled();
  fireEvent(screen.getByLabelText('has onChange'), 'valueChange', true);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByText('onChange(true)')).toBeOnTheScreen();
});
