/*
 * Shows one API key with its dates and lets its user rename or revoke it. Both send the key's id
 * to the saga, and the row changes or goes only when the server has agreed.
 */
import { useDispatch, useSelector } from 'react-redux';
import { formatDateString } from '@/core/dates';
import { translate } from '@/i18n';
import { AccessRow } from '../AccessRow';
import { nameKey, revokeKey } from './actions';
import { KeyName } from './KeyName';
import type { ApiKey } from './records';
import { settingsApiKeys } from './slice';

export function ApiKeyRow({ apiKey }: { apiKey: ApiKey }) {
  const { id, number, created_at, last_used_at } = apiKey;
  const dispatch = useDispatch();
  // One flag serves the whole list, so a change to one key disables the other rows too.
  const { submitting } = useSelector(settingsApiKeys.select);
  // A missing or empty name falls back to the number: key number 5 reads "Key 5" in English.
  const name = apiKey.name || translate('api_key_name', { id: number });
  const created = formatDateString(created_at);
  return (
    <AccessRow
      testID={`api-key-${id}`}
      name={name}
      note={
        last_used_at
          ? translate('api_key_used', { created, used: formatDateString(last_used_at) })
          : translate('api_key_unused', { created })
      }
      button={translate('api_key_revoke')}
      question={translate('api_key_revoke_question', { name })}
      warning={translate('api_key_revoke_warning')}
      disabled={submitting}
      onEnd={() => dispatch(revokeKey({ keyId: id }))}
    >
      <KeyName name={name} disabled={submitting} onName={wanted => dispatch(nameKey({ keyId: id, name: wanted }))} />
    </AccessRow>
  );
}
