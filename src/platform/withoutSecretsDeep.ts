import { withoutSecrets } from './withoutSecrets';

/**
 * The same record without what could sign somebody in: addresses and page references carry login links and codes. Each
 * text is cleaned together with its name, by which a token is known too.
 */
export const withoutSecretsDeep = <Value>(record: Value): Value =>
  JSON.parse(
    JSON.stringify(record, (name, value) =>
      typeof value === 'string' ? withoutSecrets(`${name}=${withoutSecrets(value)}`).slice(name.length + 1) : value,
    ),
  );
