import { withoutSecrets } from '@/platform/withoutSecrets';

/**
 * The same record without what could sign somebody in: addresses and page references carry login links and codes. Each
 * text is cleaned by itself, and then with its name, by which a token is known too.
 */
export const withoutSecretsDeep = <Value>(record: Value): Value =>
  JSON.parse(
    withoutSecrets(JSON.stringify(record, (_, value) => (typeof value === 'string' ? withoutSecrets(value) : value))),
  );
