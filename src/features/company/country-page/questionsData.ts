import type { CountryPage } from './records';

/** Questions with their answers, in the words of schema.org: search engines show them beside the page. */
export const questionsData = (questions: CountryPage['questions']) => ({
  '@context': 'https://schema.org',
  '@type': 'FAQPage',
  mainEntity: questions.map(({ title: name, content: text }) => ({
    '@type': 'Question',
    name,
    acceptedAnswer: { '@type': 'Answer', text },
  })),
});
