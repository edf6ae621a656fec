import * as flags from 'country-flag-icons/string/3x2';
import { SvgXml } from 'react-native-svg';
import type { FlagProps } from './flagRecord';

/** A country's flag, three units wide and two high; nothing for a code that is no country. */
export const Flag = ({ country, width }: FlagProps) => {
  const xml = (flags as Record<string, string>)[country.toUpperCase()];
  return xml ? <SvgXml xml={xml} width={width} height={(width * 2) / 3} /> : null;
};
