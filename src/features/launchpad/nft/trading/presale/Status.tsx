/*
 * Labels the open project's sale: the word for its end in the danger variant, or the word for
 * ongoing in the success variant.
 */
import { Lozenge } from '@/ui/classic/Lozenge';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { useSaleWord } from './useSaleWord';

export function Status() {
  const t = useArtuvoTranslate();
  const over = useSaleWord();
  return (
    <Lozenge testID="project-status" variant={over ? 'danger-light' : 'success-light'}>
      {over ?? t('project.market.bid-component.ongoing')}
    </Lozenge>
  );
}
