import { useEffect, useReducer, useState } from 'react';
import { useSelector } from 'react-redux';
import { reportError } from '@/core/analytics';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Loading } from '@/ui/components/Loading';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { PageProps } from '../records';
import { PageGuard } from './PageGuard';
import { pageOf } from './pages';

/** Draws the page of a place, fetching its code first when it is not there yet. */
export function PageView({ match, location }: PageProps) {
  const page = useSelector((state: RootState) => pageOf(location.type, location.payload, state));
  const [problem, setProblem] = useState<unknown>();
  const [, drawAgain] = useReducer(count => count + 1, 0);

  useEffect(() => {
    if (page.module || problem) return;
    page.load().then(drawAgain, error => {
      reportError(error);
      setProblem(error);
    });
  }, [page, problem]);

  if (problem) return <NoPage onRetry={() => setProblem(undefined)} />;
  const Page = page.module?.default;
  if (!Page) return <Loading />;
  return (
    <PageGuard fallback={retry => <NoPage onRetry={retry} />}>
      <Page match={match} location={location} />
    </PageGuard>
  );
}

const NoPage = ({ onRetry }: { onRetry: () => void }) => (
  <Container>
    <VText>{translate('page_not_loaded')}</VText>
    <Button title={translate('reload')} onPress={onRetry} />
  </Container>
);
