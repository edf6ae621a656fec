import { useEffect } from 'react';
import { setOwnHead } from '@/platform/ownHead';
import { questionsData } from './questionsData';
import type { CountryPage } from './records';

/** Search engines show the answers beside the page. */
export function useQuestionsHead(questions: CountryPage['questions']) {
  useEffect(() => {
    setOwnHead([{ jsonLd: questionsData(questions) }]);
    return () => setOwnHead([]);
  }, [questions]);
}
