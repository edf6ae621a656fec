/*
 * Shows a page with an empty box and one button that leads to the wallets, so that a wrong address
 * is not a dead end.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';

/**
 * The caller supplies the wording already translated; only the button's label is translated here.
 */
interface Props {
  /** What the page is called. */
  name: string;
  title: string;
  testID: string;
}

/** Stands where an address names nothing of the user's. */
export function NoSuchMoney({ name, title, testID }: Props) {
  const stateGo = useStateGo();
  return (
    <Container>
      <PageHead title={name} />
      <Card>
        <EmptyBox
          testID={testID}
          title={title}
          btnTitle={translate('view_your_balance')}
          onPress={() => stateGo({ type: 'root.dashboard.wallets' })}
        />
      </Card>
    </Container>
  );
}
