/*
 * Renders two blocks over one store, with only the second in front, and checks what that one
 * shows.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { FrequentlyAskedQuestion, frequentlyAskedQuestionsFeature } from '.';

/**
 * No country in the query, since neither block passes one.
 */
const path = (page: string) => `/api/v1/frequently_asked_questions?page_id=${page}&lang=en`;

test('each page shows its own questions, several answers at once, as text', async () => {
  server.answers(path('kyc_faq'), [
    { question: 'How long?', answer_html: '<p>A <b>minute</b><script>alert(1)</script></p>' },
    { question: 'What for?', answer_html: '<ul><li>To trade</li></ul>' },
  ]);
  // The first block is out of focus and must not ask. If it did, its page id could take the place
  // of 'kyc_faq' in the shared slice.
  renderApp(
    <>
      <FocusedContext value={false}>
        <FrequentlyAskedQuestion pageId="p2p_fiat_landing" lang="en" />
      </FocusedContext>
      <FrequentlyAskedQuestion pageId="kyc_faq" lang="en" />
    </>,
    frequentlyAskedQuestionsFeature,
  );
  fireEvent.press(await screen.findByText('How long?'));
  fireEvent.press(screen.getByText('What for?'));
  // Looked for after the second press, so the first answer has to stay open.
  expect(screen.getByText(/minute/)).toBeOnTheScreen();
  expect(screen.getByText('To trade')).toBeOnTheScreen();
  // The text inside the script tag must not be shown.
  expect(screen.queryByText(/alert/)).toBeNull();
});
