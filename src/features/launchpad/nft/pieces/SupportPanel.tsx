import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { Panel } from './Panel';

/** How to reach our support team. The phone app has its own button for that on every screen. */
export const SupportPanel = () =>
  isNativeApp ? null : (
    <Panel testID="artuvo-support">
      <VText type="h6">{translate('artuvo_still_unsure')}</VText>
      <VText>{translate('artuvo_ask_support')}</VText>
      <RootLink to={{ type: 'root.contactUs' }} target="_blank" isTarget>
        {translate('contact_us')}
      </RootLink>
    </Panel>
  );
