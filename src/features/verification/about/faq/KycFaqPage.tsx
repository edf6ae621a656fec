/*
 * Shows the questions and answers about verification in the reader's language, with a way to
 * contact support below them, and logs the opening and each question clicked.
 */
import { useEffect } from 'react';
import { sendEventLog } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import { FrequentlyAskedQuestion } from '@/features/company/questions';
import ContactSupportContainer from '../../contact-support';
import { AboutPage } from '../AboutPage';

/** What people ask about verification, and whom else they can ask. */
export function KycFaqPage() {
  const locale = useServerEnv('locale', 'en');
  // The empty dependency list logs once per mount, not again when the locale changes.
  useEffect(() => sendEventLog('Open KYC FAQ'), []);
  return (
    <AboutPage title="kyc_faq_title" testID="kyc-faq">
      <FrequentlyAskedQuestion
        pageId="kyc_faq"
        hideTitle
        lang={locale}
        onQuestionClick={({ title }) => sendEventLog('Click on a question in FAQ', { title, locale })}
      />
      <ContactSupportContainer />
    </AboutPage>
  );
}
