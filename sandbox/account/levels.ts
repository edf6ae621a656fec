import { atLevel } from '../core/levels';
import { Refusal, type SandboxFeature } from '../core/sandbox';

/** What the operator decides about a user. Their pages hear of a level at once, of a feature when they load again. */
export const levels: SandboxFeature = ({ users, rooms, operator }) => {
  operator.add(
    {
      name: 'user-level',
      group: 'Accounts',
      label: 'Set the level of a user (0, 1, 1.5, 2 …) and every status that belongs to it',
      fields: { username: 'nam', level: '2' },
      run({ username, level }) {
        if (!/^\d(\.5)?$/.test(level ?? '')) throw new Refusal(422, `There is no level "${level}"`);
        const { id, record } = users.named(username);
        const proven = atLevel(Number(level));
        Object.assign(record, proven);
        const { phone_number_status, phone_number_verified, doc_status, basic_doc_status } = proven;
        const tell = (event: string, facts: object) => rooms.send(`${id}:user_${id}`, event, facts);
        tell('phone_number_status_changed', { phone_number_status, phone_number_verified });
        tell('basic_doc_status_changed', { basic_doc_status, level: proven.level });
        tell('doc_status_changed', { doc_status, level: proven.level });
      },
    },
    {
      name: 'testing-feature',
      group: 'Accounts',
      label: 'Switch something for one user: "true", "false" or a version',
      fields: { username: 'linh', feature: 'amm_swapper_version_fe', value: '4.2' },
      run({ username, feature = '', value = '' }) {
        const { record } = users.named(username);
        const isFlag = value === 'true' || value === 'false';
        record.testing_features = { ...record.testing_features, [feature]: isFlag ? value === 'true' : value };
      },
    },
  );
};
