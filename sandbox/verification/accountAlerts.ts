/*
 * Gives the operator switches that put a user's record into the states alerts are made from: a new
 * device, a lost phone number, a waiting coin gift, or any field at all. Each switch finds the
 * user by name and changes the record in place, so nothing is stored here but a counter for device
 * ids.
 */
import { jsonField } from '../core/jsonField';
import { refuse } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { standing } from '../p2p/whoTrades';
import { prove } from './prove';

/** What people read at the top of their pages. They see a change when the page loads again. */
export const accountAlerts: SandboxFeature = sandbox => {
  const { users, clock, operator } = sandbox;
  let devices = 0;
  operator.add(
    {
      name: 'new-device',
      group: 'Accounts',
      label: 'Let the account of a user be opened from a new device',
      fields: { username: 'linh', device: 'Chrome on Windows' },
      run({ username, device }) {
        const { record } = users.named(username);
        devices += 1;
        // The newest device goes first, and a user without a list gets one.
        record.recent_access_devices = [
          { id: devices, displayed_name: device, accessed_at_timestamp: clock.seconds() },
          ...(record.recent_access_devices ?? []),
        ];
      },
    },
    {
      name: 'phone-warning',
      group: 'Accounts',
      label: 'Take the verified phone number from a user, who is warned of it or not',
      fields: { username: 'linh', warned: 'true' },
      run({ username, warned }) {
        const user = users.named(username);
        prove(sandbox, user, { phone_number_status: 'empty', phone_number_verified: false });
        // Fields arrive as text: only "true" warns, anything else takes the number away without a
        // warning.
        user.record.phone_warning = warned === 'true';
      },
    },
    {
      name: 'coin-gift',
      group: 'Accounts',
      label: 'Send coins to the phone number of somebody who has not verified it',
      fields: { username: 'nam', from: 'linh', amount: '5', coin: 'usdt', number: '+84 912 345 678' },
      run({ username, from = '', amount = '', coin = '', number = '' }) {
        const { record } = users.named(username);
        if (record.phone_number_verified) refuse(`${username} has verified a phone number`);
        // There is room for one gift, so a second replaces one that still waits. The number may
        // keep its spaces: payCoinGift strips them before it compares, and "+84 912 345 678"
        // matches "+84912345678".
        record.pending_coin_gift = {
          receiver_phone_number: number,
          coin_amount: amount,
          coin_currency: coin,
          sender_username: users.named(from).record.username,
        };
      },
    },
    {
      name: 'user-record',
      group: 'Accounts',
      label:
        'Change a field of a user, such as "is_in_blacklist", "uses_vpn", "coin_transfers_stopped_until". The value is JSON',
      fields: { username: 'linh', field: 'is_in_blacklist', value: 'true' },
      run({ username, field = '', value }) {
        const user = users.named(username);
        Object.assign(user.record, { [field]: jsonField(value) });
        // A field may bear on whether the user can trade, so the change is passed on after it is
        // written.
        standing(sandbox).changed(user);
      },
    },
  );
};
