import type { MenuItem } from '../../menus/records';
import { HeaderMenu } from '../HeaderMenu';
import { MenuPanel, MenuRows } from './MenuPanel';
import { ToggleText } from './ToggleText';

interface Props {
  name: string;
  text: string;
  /** Takes the place of the text in narrower windows. */
  icon?: string;
  items: MenuItem[];
}

/** A word in the bar that opens a list of pages. */
export const Dropdown = ({ name, text, icon, items }: Props) => (
  <HeaderMenu
    testID={name}
    accessibilityLabel={text}
    panel={
      <MenuPanel label={text}>
        <MenuRows items={items} />
      </MenuPanel>
    }
  >
    <ToggleText icon={icon}>{text}</ToggleText>
  </HeaderMenu>
);
