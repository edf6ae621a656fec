/*
 * Keeps one phone number for each user in memory and decides whether a typed one may be used.
 * `accepted` only checks and returns the international form, so it has to come before `give`,
 * which stores whatever it gets.
 */
import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { refuse } from '../core/refuse';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';

interface PhoneBook {
  /** The number as it is dialled from anywhere, if this user may have it. */
  accepted(user: SandboxUser, number?: string): string;
  /**
   * Replaces the number this user had before.
   */
  give(user: SandboxUser, number: string): void;
  take(user: SandboxUser): void;
  /** Unknown where the number was only decided about. */
  of(user: SandboxUser): string | undefined;
  /** What their own pages show of it: "+84 ··· 418". */
  masked(user: SandboxUser): string | undefined;
}

const badNumber = (english: string, vietnamese: string) => refuse(english, vietnamese, 'bad_phone_number');

/** Whose phone number is whose. */
export const phoneBook = service((): PhoneBook => {
  const numbers = new Map<number, string>();
  return {
    accepted({ id }, typed = '') {
      // No default country is given, so `0912345678` without a prefix is refused, as is a missing
      // number.
      const phone = parsePhoneNumberFromString(String(typed));
      if (!phone?.isValid())
        return badNumber(
          'This is no phone number. Check its digits.',
          'Số này không đúng. Hãy kiểm tra lại các chữ số.',
        );
      if (phone.number.endsWith('000'))
        return badNumber(
          "We can't send codes to this number. Use another one.",
          'Không gửi được mã đến số này. Hãy dùng số khác.',
        );
      // Both sides are in international form, so spaces in the typed number don't matter. Owners
      // may enter their own number again.
      if ([...numbers].some(([owner, number]) => number === phone.number && owner !== id))
        return badNumber(
          'This number belongs to another account. Use another one.',
          'Số này đã thuộc về một tài khoản khác. Hãy dùng số khác.',
        );
      return phone.number;
    },
    give: ({ id }, number) => void numbers.set(id, number),
    take: ({ id }) => void numbers.delete(id),
    of: ({ id }) => numbers.get(id),
    masked({ id }) {
      // `+84912345678` becomes `+84 ··· 678`; without a number nothing parses and the result is
      // undefined.
      const phone = parsePhoneNumberFromString(numbers.get(id) ?? '');
      return phone && `+${phone.countryCallingCode} ··· ${phone.number.slice(-3)}`;
    },
  };
});
