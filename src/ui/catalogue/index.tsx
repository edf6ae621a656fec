/*
 * Shows the icons of two tables with their names beneath one heading, then a few coin icons and a
 * single icon on a round background. It takes no props and keeps no state.
 */
import { ScrollView } from 'react-native';
import { SELDOM_ICONS } from '../base/glyph/seldomIcons';
import { iconList } from '../base/iconList';
import { AutoWrappedInlineList } from '../components/AutoWrappedInlineList';
import { CoinIconWithText } from '../components/CoinIconWithText';
import { Icon } from '../components/Icon';
import { IconWithText } from '../components/IconWithText';
import { VText } from '../kit/VText';

/**
 * Names are read from the tables' keys, so a new icon appears by itself. They are React keys too:
 * a name may stand in only one of the tables.
 */
export const Catalogue = () => (
  <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
    <VText type="h3">Icons</VText>
    <AutoWrappedInlineList itemHorizontalSpacing="lg">
      {[...Object.keys(iconList), ...Object.keys(SELDOM_ICONS), 'VN', 'country-flag-icons/3x2/NG'].map(name => (
        <IconWithText key={name} icon={name} iconProps={{ size: 24, color: 'text800' }}>
          {name}
        </IconWithText>
      ))}
    </AutoWrappedInlineList>
    <AutoWrappedInlineList itemHorizontalSpacing="lg">
      {['btc', 'eth', 'usdt', 'ltc', 'zorv', 'sol', 'bnb'].map(name => (
        <CoinIconWithText key={name} icon={name} size={32}>
          {name}
        </CoinIconWithText>
      ))}
      <Icon icon="check" size={32} bgShape="circle" bgColor="green500" color="white" />
    </AutoWrappedInlineList>
  </ScrollView>
);
