import type { MenuItem } from '../../menus/records';
import { HeaderMenu } from '../HeaderMenu';
import { MenuPanel, MenuRows } from './MenuPanel';
import { ToggleText } from './ToggleText';

interface Props {
  name: string;
  text: string;
  items: MenuItem[];
}

/** A word in the bar that opens a list of pages. */
export const Dropdown = ({ name, text, items }: Props) => (
  <HeaderMenu
    testID={name}
    accessibilityLabel={text}
    panel={
      <MenuPanel label={text}>
        <MenuRows items={items} />
      </MenuPanel>
    }
  >
    <ToggleText>{text}</ToggleText>
  </HeaderMenu>
);
