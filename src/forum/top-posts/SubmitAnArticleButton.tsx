/*
 * Leads to the page for writing an article, by a route action without payload, and fills the width
 * it is given.
 */
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import { VButton } from '@/ui/components/VButton';

export function SubmitAnArticleButton() {
  const stateGo = useStateGo();
  return (
    <VButton block fullWidth onClick={() => stateGo({ type: 'root.submitPost' })}>
      {translate('submit_an_article')}
    </VButton>
  );
}
