/*
 * Publishes the questions as schema.org FAQPage data in the page head while the component is
 * mounted.
 */
import { useEffect } from 'react';
import { setOwnHead } from '@/platform/ownHead';
import type { CountryPage } from './records';

/** Search engines show the answers beside the page. */
export function useQuestionsHead(questions: CountryPage['questions']) {
  useEffect(() => {
    const mainEntity = questions.map(({ title: name, content: text }) => ({
      '@type': 'Question',
      name,
      acceptedAnswer: { '@type': 'Answer', text },
    }));
    setOwnHead([{ jsonLd: { '@context': 'https://schema.org', '@type': 'FAQPage', mainEntity } }]);
    // Empties the entry on unmount and before new questions are set, so no old answers linger.
    return () => setOwnHead([]);
  }, [questions]);
}
