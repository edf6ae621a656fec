/*
 * Gives the operator three actions on a user: set a whole level, decide about the phone number
 * alone, or switch a testing feature. The first two go through prove, which gets the statuses to
 * apply, while the feature is written straight into the record.
 */
import { atLevel } from '../core/levels';
import { refuse } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { papers } from '../verification/papers';
import { prove } from '../verification/prove';

/** What the operator decides about a user. Their pages hear of a level at once, of a feature when they load again. */
export const levels: SandboxFeature = sandbox => {
  const { users, operator } = sandbox;
  operator.add(
    {
      name: 'user-level',
      group: 'Accounts',
      label: 'Set the level of a user (0, 1, 1.5, 2 …) and every status that belongs to it',
      fields: { username: 'nam', level: '2' },
      run({ username, level }) {
        // One digit, with .5 if wanted: "2" and "1.5" pass, "10", "1.25" and a missing level
        // don't. This runs before anything is changed.
        if (!/^\d(\.5)?$/.test(level ?? '')) refuse(`There is no level "${level}"`);
        // Only these fields are picked from what atLevel gives, so nothing else in it reaches the
        // user.
        const { phone_number_status, phone_number_verified, basic_doc_status, doc_status } = atLevel(Number(level));
        const proofs = {
          phone_number_status,
          phone_number_verified,
          basic_doc_status,
          doc_status,
          level: Number(level),
        };
        const user = users.named(username);
        prove(sandbox, user, proofs);
        papers(sandbox).startAnew(user);
      },
    },
    {
      name: 'phone-status',
      group: 'Accounts',
      label: 'Decide about the phone number of a user',
      fields: { username: 'linh', status: 'verified' },
      run: ({ username, status }) =>
        prove(sandbox, users.named(username), {
          phone_number_status: status,
          phone_number_verified: status === 'verified',
        }),
    },
    {
      name: 'testing-feature',
      group: 'Accounts',
      label: 'Switch something for one user: "true", "false" or a version',
      fields: { username: 'linh', feature: 'amm_swapper_version_fe', value: '4.2' },
      run({ username, feature = '', value = '' }) {
        const { record } = users.named(username);
        const isFlag = value === 'true' || value === 'false';
        // Other features keep their values. "true" and "false" become booleans, while "4.2" stays
        // text, as a version must; an empty value is stored as empty text.
        record.testing_features = { ...record.testing_features, [feature]: isFlag ? value === 'true' : value };
      },
    },
  );
};
