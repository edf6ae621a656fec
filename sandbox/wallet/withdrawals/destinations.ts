/*
 * Holds the checks on who sends coins and where they go. Each one returns quietly or ends the
 * request with a refusal, so callers simply run them one after another before anything is
 * recorded. Restrictions come in two shapes, a list of coins or a map from network to coins, and
 * checkSender handles the first while checkAddress handles the second.
 */
import type { ServerEnv } from '@/core/env/records';
import { isCoinAddress, isTag } from '@/features/wallet/coin/address-check';
import type { CoinWithdrawalRequest } from '@/features/wallet/coin/withdrawal/records';
import { refuse } from '../../core/refuse';
import type { SandboxUser, Users } from '../../core/users';
import { coinCurrencyConfig } from '../../environment/coins';
import { isCoin } from '../accounts';

/** What holds for everything that leaves a wallet. */
export function checkSender({ record }: SandboxUser, coin: string, { coin_restrictions }: ServerEnv) {
  if (!isCoin(coin)) refuse("This coin can't be sent.", 'Không thể gửi coin này.');
  if (!record.phone_number_verified)
    refuse(
      'Verify your phone number before you send coins.',
      'Hãy xác minh số điện thoại trước khi gửi coin.',
      'verification_required',
    );
  // Only a list closes a coin altogether. A map closes it on single networks and can't be judged
  // before one is chosen.
  const closed = coin_restrictions?.withdrawal;
  if (Array.isArray(closed) && closed.includes(coin))
    refuse(
      `${coin.toUpperCase()} withdrawals are paused. Try again later.`,
      `Rút ${coin.toUpperCase()} đang tạm dừng. Hãy thử lại sau.`,
    );
}

/** Whoever has closed all other ways has closed them to thieves too: a friend's account could be a thief's. */
export function checkWhitelist({ record }: SandboxUser) {
  // Doesn't look at the destination at all, so it is for sendings that have no address to compare,
  // such as gifts.
  if (record.withdrawal_whitelist_enabled)
    refuse(
      'Your coins can only go to your saved addresses. You can change this in your settings.',
      'Coin của bạn chỉ có thể đến các địa chỉ đã lưu. Bạn có thể thay đổi trong phần cài đặt.',
      'address_not_saved',
    );
}

/** The network is one of the coin's and open, and the address is one of the network's. */
export function checkAddress(asked: CoinWithdrawalRequest, { coin_restrictions }: ServerEnv) {
  const { coin_currency: coin, coin_layer: layer = '', coin_address = '', destination_tag: tag } = asked;
  // Undefined for a coin with a single chain, which then skips both network checks.
  const layers = coinCurrencyConfig.coin_to_layers?.[coin];
  if (layers && !layers.includes(layer)) refuse('Choose a network.', 'Hãy chọn mạng.');
  // For usdt on tron, a map with usdt under tron refuses here, while one with usdt under bsc lets
  // it through.
  const closed = coin_restrictions?.withdrawal ?? {};
  if (layers && !Array.isArray(closed) && closed[layer]?.includes(coin))
    refuse(
      `You can't withdraw ${coin.toUpperCase()} (${layer.toUpperCase()}) right now. Try again later.`,
      `Hiện không thể rút ${coin.toUpperCase()} (${layer.toUpperCase()}). Hãy thử lại sau.`,
      'network_closed',
    );
  // For a coin without a choice of networks the layer is passed as undefined, so one that was sent
  // anyway has no effect.
  if (!isCoinAddress(String(coin_address), coin, layers && layer))
    refuse(
      "This address isn't on the chosen network. Check both.",
      'Địa chỉ này không thuộc mạng đã chọn. Hãy kiểm tra lại cả hai.',
    );
  if (tag && !isTag(tag, coin))
    refuse("This destination tag can't exist. Check it.", 'Thẻ đích này không tồn tại. Hãy kiểm tra lại.');
}

/** Another user, by their name. */
export function receiverOf(users: Users, sender: SandboxUser, username = ''): SandboxUser {
  const receiver = users.byName(username.trim());
  // Compares the objects themselves, not names, so it also catches a sender who typed their own
  // name with spaces around it.
  if (receiver === sender)
    refuse("That's you. Enter someone else's username.", 'Đây là bạn. Hãy nhập tên của người khác.');
  return receiver ?? refuse(`There is no user "${username}".`, `Không có người dùng "${username}".`);
}
