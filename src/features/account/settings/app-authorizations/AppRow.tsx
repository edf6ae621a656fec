/*
 * Shows one authorized app and lets the user take its access away, by dispatching its id once the
 * row reports the end.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { AccessRow } from '../AccessRow';
import { unAuthorizeApp } from './actions';
import type { AuthorizedApp } from './records';
import { settingsAppAuthorizations } from './slice';

/**
 * The name is called app here because the question's text takes it under that key.
 */
export function AppRow({ app: { id, app_name: app } }: { app: AuthorizedApp }) {
  const dispatch = useDispatch();
  const { loading } = useSelector(settingsAppAuthorizations.select);
  return (
    <AccessRow
      testID={`app-${id}`}
      name={app}
      button={translate('app_authorization_remove')}
      question={translate('app_authorization_remove_question', { app })}
      warning={translate('app_authorization_remove_warning')}
      disabled={loading}
      onEnd={() => dispatch(unAuthorizeApp({ id }))}
    />
  );
}
