/*
 * Shows a card of seven questions, whose titles and answers are looked up by numbered translation
 * keys.
 */
import { memo, useState } from 'react';
import { translate } from '@/i18n';
import { Accordion } from '@/ui/classic/Accordion';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';

const numbers = [1, 2, 3, 4, 5, 6, 7] as const;
const questions = () =>
  numbers.map(i => ({ title: translate(`liquidity_question_${i}`), content: translate(`liquidity_answer_${i}`) }));

/** What people ask before they put money into a pool. */
export const PoolFaq = memo(() => {
  // React calls the initialiser only at mount, so the accordion gets the same array at each
  // render.
  const [items] = useState(questions);
  return (
    <Card size="lg">
      <VText heading={2} type="h4">
        {translate('faq')}
      </VText>
      <Accordion multiple items={items} />
    </Card>
  );
});
