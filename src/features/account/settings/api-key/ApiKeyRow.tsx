import { useDispatch, useSelector } from 'react-redux';
import { formatDateString } from '@/core/dates';
import { translate } from '@/i18n';
import { AccessRow } from '../AccessRow';
import { revokeKey } from './actions';
import type { ApiKey } from './records';
import { settingsApiKeys } from './slice';

export function ApiKeyRow({ apiKey: { id, number, created_at } }: { apiKey: ApiKey }) {
  const dispatch = useDispatch();
  const { submitting } = useSelector(settingsApiKeys.select);
  return (
    <AccessRow
      testID={`api-key-${id}`}
      name={translate('api_key_name', { id: number })}
      note={translate('api_key_created', { date: formatDateString(created_at) })}
      button={translate('api_key_revoke')}
      question={translate('api_key_revoke_question', { id: number })}
      warning={translate('api_key_revoke_warning')}
      disabled={submitting}
      onEnd={() => dispatch(revokeKey({ keyId: id }))}
    />
  );
}
