import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Button } from '@/ui/kit/Button';

/** Says where the reader is, and that they can write here too. On the phone the screen has its name already. */
export function StartHead() {
  const stateGo = useStateGo();
  return (
    <PageHead keepsTitles title={translate('home_page')}>
      <Button
        size="small"
        title={translate('submit_an_article')}
        onPress={() => stateGo({ type: 'root.submitPost' })}
      />
    </PageHead>
  );
}
