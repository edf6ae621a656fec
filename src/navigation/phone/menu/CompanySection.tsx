import { companyPages } from '../../website/frame/companyPages';
import { MenuItemView } from './MenuItemView';
import { MenuSection } from './MenuSection';

/** What the website has at the end of its pages. In most countries phones have no page for the press. */
export const CompanySection = () => (
  <MenuSection title="Vantorix">
    {companyPages()
      .filter(({ to }) => to.type !== 'root.press')
      .map(({ text, to }) => (
        <MenuItemView key={to.type} text={text} onClick={(_, stateGo) => stateGo(to)} />
      ))}
  </MenuSection>
);
