import { DEFAULT_COIN_CURRENCY } from '../../core/constants';
import { countryFlag } from '../../core/countryFlag';
import type { MobileSites, ShellMenuItem } from '../../core/records';

/** One line of the side menu. */
export interface MenuRow {
  key: string;
  /** A heading names what follows it, and cannot be pressed. */
  isHeading?: boolean;
  title: string;
  iconName?: string;
  level: number;
  tag?: string;
  isNew?: boolean;
  /** A number in an alerting colour. */
  badge?: string;
  does?: 'language' | 'country' | 'entry';
  item: ShellMenuItem;
}

const LOCK = ' 🔒';

/** A heading, with what the user has of the currency that it names. */
function headingOf({ text = '', balances }: ShellMenuItem) {
  if (!balances) return text;
  return [text, balances.available, balances.frozen && `${LOCK}${balances.frozen}`].filter(Boolean).join(' ');
}

function rowsOf(item: ShellMenuItem, level: number, key: string): MenuRow[] {
  const { name, text = '', items = [], excludes = [] } = item;
  if (excludes.includes('native')) return [];
  const below = () => items.flatMap((one, at) => rowsOf(one, level + 1, `${key}.${at}`));
  const row = { key, level, item, isNew: item.isNew };
  if (name === 'switch-locale')
    return [{ ...row, level: 0, does: 'language', title: item.otherLanguage ?? '', iconName: 'language' }];
  if (name === 'switch-country') {
    const country = item.selectedCountryName || 'Change Country';
    const title = `${country} ${countryFlag(item.selectedCountryCode)}`;
    return [{ ...row, does: 'country', title, iconName: 'globe' }];
  }
  if (name === 'update-app') return [{ ...row, isHeading: true, title: text, badge: '1' }, ...below()];
  if (item.isCategory) return [...(item.hide ? [] : [{ ...row, isHeading: true, title: headingOf(item) }]), ...below()];
  return [{ ...row, does: 'entry', title: text, iconName: item.appIcon, tag: item.appTextBox }];
}

/** The page's menu as lines, in its order, without what is not for phones. */
export const menuRows = (items: ShellMenuItem[]): MenuRow[] => items.flatMap((item, at) => rowsOf(item, 0, String(at)));

/** So many blanks stand before a line of this level. */
export const renderOffsetLevel = (level: number) => (level > 0 ? ' '.repeat(4 * level + 2) : '');

/** The coin that belongs to an entry; nothing when it says none. What is no coin of the market, as "home", means the first. */
export function coinOf({ srefPayload }: ShellMenuItem, sites: MobileSites | null): string | undefined {
  const mode = srefPayload?.mode;
  if (!mode) return undefined;
  return sites && Object.hasOwn(sites, String(mode)) ? String(mode) : DEFAULT_COIN_CURRENCY;
}
