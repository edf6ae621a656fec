import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { authorizeApp } from './actions';
import { RequestFacts } from './RequestFacts';
import { readRequest } from './readRequest';
import { appAuthorize } from './slice';

/** Asks the user whether another app may use their account. */
export function AppAuthorize({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { sending } = useSelector(appAuthorize.select);
  const request = readRequest(match.params);
  return (
    <ContainerCompact testID="app-authorize">
      <Card style={{ gap: 16, marginTop: 16 }}>
        {request ? (
          <>
            <VText type="h4" heading={1}>
              {translate('app_authorize_title', { app: request.appName })}
            </VText>
            <VText>{translate('app_authorize_text')}</VText>
            <RequestFacts {...request} />
            <Button
              fullWidth
              title={translate('app_authorize_allow')}
              loading={sending}
              onPress={() => dispatch(authorizeApp(request))}
            />
            <Button
              type="light"
              fullWidth
              title={translate('app_authorize_refuse')}
              disabled={sending}
              onPress={() => stateGo({ type: 'root.landing' })}
            />
          </>
        ) : (
          <LoadFailed message={translate('app_authorize_incomplete')} />
        )}
      </Card>
    </ContainerCompact>
  );
}
