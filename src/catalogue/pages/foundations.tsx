/*
 * Builds the catalogue group for colours, text styles and icons out of the tables that the
 * interface itself uses, so an entry added to one of those tables shows up here without an edit.
 * The pages have no props to list and take no controls: useExample just renders one of the
 * components above the group.
 */
import { StyleSheet, View } from 'react-native';
import { SELDOM_ICONS } from '@/ui/base/glyph/seldomIcons';
import { iconList } from '@/ui/base/iconList';
import { SvgIcon } from '@/ui/base/SvgIcon';
import { AutoWrappedInlineList } from '@/ui/classic/AutoWrappedInlineList';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { CountryFlag } from '@/ui/classic/CountryFlag';
import { IconWithText } from '@/ui/classic/IconWithText';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { COLORS } from '@/ui/kit/config/colors';
import { TYPO_VARIANT_NAMES, type TypoVariant } from '@/ui/kit/config/typography';
import { VText } from '@/ui/kit/VText';
import type { CatalogueGroup } from '../page';

/**
 * Each swatch is keyed by name, so two names that share one value still get a swatch each.
 */
const Colours = () => (
  <AutoWrappedInlineList itemHorizontalSpacing="md" itemVerticalSpacing="md">
    {Object.entries(COLORS).map(([name, value]) => (
      <View key={name} style={styles.swatch}>
        <View style={[styles.colour, { backgroundColor: value }]} />
        <VText type="l5" bold>
          {name}
        </VText>
        <VText type="l5" color="text500">
          {value}
        </VText>
      </View>
    ))}
  </AutoWrappedInlineList>
);

/**
 * Object.keys returns plain strings, so the cast is what lets a name be passed as the type of
 * VText.
 */
const Type = () => (
  <VerticalLayout itemSpacing="lg">
    {(Object.keys(TYPO_VARIANT_NAMES) as TypoVariant[]).map(name => (
      <VText key={name} type={name}>
        {`${name}  1,655,200,000 ₫ cho 1 Bitcoin`}
      </VText>
    ))}
  </VerticalLayout>
);

/**
 * Spreading both lists into one object drops duplicates: a name found in both appears once, which
 * keeps the React keys unique. Only names are read here, not the values behind them. The coins and
 * countries are written out by hand, so a new one has to be added to its array.
 */
const Icons = () => (
  <VerticalLayout itemSpacing="xl">
    <AutoWrappedInlineList itemHorizontalSpacing="lg" itemVerticalSpacing="md">
      {Object.keys({ ...iconList, ...SELDOM_ICONS }).map(name => (
        <IconWithText key={name} icon={name} iconProps={{ size: 24, color: 'text800' }}>
          {name}
        </IconWithText>
      ))}
    </AutoWrappedInlineList>
    <View style={styles.logo}>
      <SvgIcon name="vantorix-full-logo" width={150} height={30} />
    </View>
    <AutoWrappedInlineList itemHorizontalSpacing="lg">
      {['btc', 'eth', 'usdt', 'ltc', 'xrp', 'bnb', 'vndk'].map(coin => (
        <CoinIconWithText key={coin} icon={coin} size={32}>
          {coin}
        </CoinIconWithText>
      ))}
    </AutoWrappedInlineList>
    <AutoWrappedInlineList itemHorizontalSpacing="lg">
      {['vn', 'ng', 'za', 'in', 'ph', 'ke', 'us'].map(country => (
        <CountryFlag key={country} country={country} />
      ))}
    </AutoWrappedInlineList>
  </VerticalLayout>
);

export const foundations: CatalogueGroup = {
  name: 'Foundations',
  pages: [
    {
      name: 'Colours',
      description: 'The names that every colour goes by.',
      element: null,
      props: {},
      useExample: () => <Colours />,
    },
    {
      name: 'Type',
      description: 'One style for each job of a text.',
      element: null,
      props: {},
      useExample: () => <Type />,
    },
    {
      name: 'Icons',
      description: 'Icons, coins and flags. The seldom ones are loaded when a page first needs one.',
      element: null,
      props: {},
      useExample: () => <Icons />,
    },
  ],
};

/**
 * The components above can use this constant because they read it only on render, after the module
 * has loaded. In logo, flex-start stops the dark block from stretching: a 150 by 30 picture with
 * 16 of padding gives 182 by 62.
 */
const styles = StyleSheet.create({
  logo: { alignSelf: 'flex-start', padding: 16, backgroundColor: COLORS.violet1000 },
  swatch: { width: 120, gap: 2 },
  colour: { height: 48, borderRadius: 4, borderWidth: 1, borderColor: COLORS.gray200 },
});
