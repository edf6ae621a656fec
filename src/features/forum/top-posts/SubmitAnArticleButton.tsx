/*
 * Shows a full-width button that navigates to the root.submitPost state.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';

export function SubmitAnArticleButton() {
  const stateGo = useStateGo();
  return (
    <VButton block fullWidth onClick={() => stateGo({ type: 'root.submitPost' })}>
      {translate('submit_an_article')}
    </VButton>
  );
}
