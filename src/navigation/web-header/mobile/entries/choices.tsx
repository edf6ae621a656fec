/*
 * Draws the two rows that show a current choice, country and language, with an arrow beside it.
 * Neither has a route: a press only calls onClick, and whoever passes it decides what opens. The
 * flag's icon name takes the country code in capitals, so vn ends in 3x2/VN, and the ratio 1.5 is
 * that same 3 to 2.
 */
import { StyleSheet, View } from 'react-native';
import { getCurrentCountryCode, getCurrentCountryName } from '@/core/env';
import { getCurrentLanguageName, translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { PlainText } from '@/ui/classic/PlainText';
import { NavItem } from '../NavItem';
import type { EntryProps } from './record';

/** Both open a dialog, which is the menu's work. */
export const MarketNavItem = ({ onClick }: EntryProps) => (
  <NavItem
    icon={`country-flag-icons/3x2/${getCurrentCountryCode().toUpperCase()}`}
    iconProps={{ bgShape: 'circle', cover: true, ratio: 1.5, style: { overflow: 'hidden' } }}
    text={translate('menu_country')}
    extra={<Choice name={getCurrentCountryName()} />}
    onClick={onClick}
  />
);

export const LanguageNavItem = ({ onClick }: EntryProps) => (
  <NavItem
    icon="language"
    text={translate('language')}
    extra={<Choice name={getCurrentLanguageName()} />}
    onClick={onClick}
  />
);

/**
 * The name is held to one line, so a long country name does not make its row taller.
 */
const Choice = ({ name }: { name: string }) => (
  <View style={styles.choice}>
    <PlainText clampLines={1}>{name}</PlainText>
    <Icon icon="right-open-big" size={16} />
  </View>
);

const styles = StyleSheet.create({ choice: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
