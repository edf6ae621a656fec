import { translate } from '@/i18n';
import { Accordion } from '@/ui/classic/Accordion';

const numbers = [1, 2, 3, 15, 18, 20] as const;

export const Questions = () => (
  <Accordion
    multiple
    items={numbers.map(number => ({
      title: translate(`artuvo_faq_${number}_question`),
      content: translate(`artuvo_faq_${number}_answer`),
    }))}
  />
);
