/*
 * Describes coin icons, country flags, a small chart and an SVG icon. Each page is made by
 * plainPage from a name, the component, its table of props and the values it starts with. Nothing
 * here holds state or asks the controls, so a new page takes just one more call.
 */
import { SvgIcon } from '@/ui/base/SvgIcon';
import { AreaLineChart } from '@/ui/classic/AreaLineChart';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { CountryFlag } from '@/ui/classic/CountryFlag';
import { CountryLabel } from '@/ui/classic/CountryLabel';
import { SPACINGS } from '@/ui/classic/IconWithText';
import { TwoOverlappedIcons } from '@/ui/classic/TwoOverlappedIcons';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { COLORS } from '@/ui/kit/config/colors';
import type { CatalogueGroup } from '../page';
import { plainPage } from '../plainPage';

/**
 * The values listed for the coin props of three pages. The starting values, 'btc' and 'usdt', are
 * taken from among them.
 */
const COINS = ['btc', 'eth', 'usdt', 'ltc', 'xrp', 'bnb', 'vndk'];
/**
 * Fifteen points that climb from 31 to 48 with small dips between, so the line shows both
 * directions. Only their order gives the horizontal axis, as the data carries no times.
 */
const PRICES = [31, 30, 33, 32, 35, 38, 36, 37, 41, 40, 43, 42, 46, 44, 48];

/**
 * A prop without a starting value, such as reverse or the colour of SvgIcon, is in the table but
 * isn't set here.
 */
export const coins: CatalogueGroup = {
  name: 'Coins and countries',
  pages: [
    plainPage('CoinIcon', CoinIcon, { coin: ['String', COINS], size: 'Number' }, { coin: 'btc', size: 32 }),
    plainPage(
      'CoinIconWithText',
      CoinIconWithText,
      {
        icon: ['String', COINS],
        size: 'Number',
        spacing: ['String', SPACINGS],
        reverse: 'Boolean',
        onClick: 'Function',
      },
      { icon: 'btc', size: 24, spacing: 'sm', children: 'Bitcoin' },
    ),
    plainPage(
      'TwoOverlappedIcons',
      TwoOverlappedIcons,
      { leftIcon: ['String', COINS], rightIcon: ['String', COINS], iconSize: 'Number', withUnits: 'Boolean' },
      { leftIcon: 'btc', rightIcon: 'usdt', iconSize: 32, withUnits: true },
    ),
    plainPage('CountryFlag', CountryFlag, { country: 'String' }, { country: 'vn' }),
    plainPage('CountryLabel', CountryLabel, { country: 'String' }, { country: 'vn' }),
    plainPage(
      'AreaLineChart',
      AreaLineChart,
      { data: 'ArrayOfNumber', height: 'Number', stroke: 'String', fill: 'String' },
      { data: PRICES, height: 64, stroke: COLORS.primaryA, fill: COLORS.violet50 },
    ),
    plainPage(
      'SvgIcon',
      SvgIcon,
      { name: 'String', width: 'Number', height: 'Number', color: 'String' },
      { name: 'zorv-purple-logo', width: 150, height: 30 },
    ),
  ],
};
