/*
 * Draws the main tabs and, where there are more entries, a button for the panel that holds them.
 * `isRaised` is the only state: the button toggles it, a pull upwards sets it, and a tab or the
 * panel's `onClose` clears it.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectActiveTradesCount } from '@/core/session';
import { loadWords, translate } from '@/i18n';
import { later } from '@/ui/shared/later';
import { panelEntries } from './panelEntries';
import { TabBar, TabBarItem } from './TabBar';
import { tabs } from './tabs';

/**
 * Code and words are fetched side by side, and the component is handed over only when both are
 * there, so the panel does not draw labels whose words are still on their way.
 */
const RisingPanel = later(async () => {
  const [{ RisingPanel }] = await Promise.all([import('./RisingPanel'), loadWords('navigationMenu')]);
  return RisingPanel;
}, null);

interface Props {
  /** The screen that is open. */
  current?: string;
  /** Told when its own tab is pressed. */
  onPressCurrent?: () => void;
}

/** The main places of the exchange; a panel with more of them rises from the bar. */
export function CustomTabBar({ current, onPressCurrent }: Props) {
  const stateGo = useStateGo();
  const [isRaised, setRaised] = useState(false);
  // Without entries both ways to raise the panel, the pull and the button, are left out.
  const hasMore = panelEntries().length > 0;
  const hasTrades = useSelector(selectActiveTradesCount) > 0;
  const raise = () => setRaised(true);

  // One element drawn in two places: on the screen, and inside the open panel. Both copies share
  // these handlers and `isRaised`.
  const bar = (
    <TabBar
      onPullUp={hasMore ? raise : undefined}
      more={
        hasMore && (
          <TabBarItem
            role="button"
            icon="grid"
            text={translate('tab_more')}
            hasDot={hasTrades}
            isExpanded={isRaised}
            onPress={() => setRaised(!isRaised)}
            testID="tab-bar-more"
          />
        )
      }
    >
      {tabs().map(({ screen, icon, text, to }) => (
        <TabBarItem
          key={screen}
          icon={icon}
          text={text}
          isCurrent={screen === current}
          onPress={() => {
            // The tabs can also be pressed from within the panel, which would otherwise stay
            // raised over the place they lead to.
            setRaised(false);
            stateGo(to);
            // Comes on top of the navigation, not instead of it: a press on the open screen's tab
            // does both.
            if (screen === current) onPressCurrent?.();
          }}
        />
      ))}
    </TabBar>
  );
  return (
    <>
      {bar}
      {isRaised && <RisingPanel onClose={() => setRaised(false)}>{bar}</RisingPanel>}
    </>
  );
}
