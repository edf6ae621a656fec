/*
 * Checks that a text is fetched again when its page comes back to the front. The store holds a
 * single text, so opening a second page replaces the first one's.
 */
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { fragmentsFeature, MultilingualFragment } from '.';

test('whoever goes back from one text to another below it reads that one again', async () => {
  for (const identifier of ['fiat-agency', 'kovra-whitepaper'])
    server.answers(`/api/v1/multilingual_fragments/${identifier}`, {
      identifier,
      body_html: `<p>About ${identifier}<script>alert(1)</script></p>`,
    });
  // Holds the setter of `Screens` once that has rendered, so that the test can open and close the
  // upper page from outside.
  let open = (_: boolean) => {};
  function Screens() {
    const [isAbove, setAbove] = useState(false);
    open = setAbove;
    return (
      <>
        <FocusedContext value={!isAbove}>
          <MultilingualFragment identifier="fiat-agency" />
        </FocusedContext>
        {isAbove && <MultilingualFragment identifier="kovra-whitepaper" />}
      </>
    );
  }
  renderApp(<Screens />, fragmentsFeature);
  expect(await screen.findByText('About fiat-agency')).toBeOnTheScreen();
  act(() => open(true));
  expect(await screen.findByText('About kovra-whitepaper')).toBeOnTheScreen();
  // The lower page is still mounted here, but the store now holds the other identifier, so it
  // shows its skeleton.
  expect(screen.queryByText('About fiat-agency')).toBeNull();
  act(() => open(false));
  expect(await screen.findByText('About fiat-agency')).toBeOnTheScreen();
});
