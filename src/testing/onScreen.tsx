import type { PageModule, PageProps } from '@/core/location/records';
import { FocusedContext } from '@/navigation/location/FocusedContext';

/** The page as a screen of the phone: the parameter `isCovered` lays another screen over it. */
export const onScreen = ({ default: Page, ...rest }: PageModule): PageModule => ({
  ...rest,
  default: (props: PageProps) => (
    <FocusedContext value={!props.match.params.isCovered}>
      <Page {...props} />
    </FocusedContext>
  ),
});
