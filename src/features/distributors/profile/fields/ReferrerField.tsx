/*
 * Names the referrer and offers a menu of what can be done: change them, chat, or view their
 * profile. Each choice dispatches a navigation, and the menu holds just the routes that isBuilt
 * accepts. Without a referrer a translated note stands in brackets instead of the name.
 */
import { useDispatch } from 'react-redux';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { isBuilt, stateGo } from '@/navigation';
import { SelectDropdownIcon } from '@/ui/classic/SelectDropdownIcon';
import { VText } from '@/ui/kit/VText';
import type { MlmProfile } from '../records';
import { LabelValueRow } from './LabelValueRow';

interface Props {
  referrer?: MlmProfile['referrer'];
  /** The distributor may still say who brought them. */
  referrerEditable?: boolean;
}

/** Who brought the distributor here, and what can be done about them. */
export function ReferrerField({ referrer, referrerEditable }: Props) {
  const dispatch = useDispatch();
  // Gives a list of one item or none, so that the caller can spread it and an unavailable route
  // leaves no gap in the menu.
  const entry = (label: string, to: RouteAction) =>
    isBuilt(to.type) ? [{ label, value: label, onClick: () => void dispatch(stateGo(to)) }] : [];
  // The two conditions are independent: an editable field without a referrer can still offer the
  // change, and a fixed one with a referrer the chat and the profile. If nothing is left, the icon
  // is not drawn.
  const items = [
    ...(referrerEditable ? entry(translate('change'), { type: 'root.settings.referral_code' }) : []),
    ...(referrer
      ? [
          ...entry(translate('chat'), { type: 'root.chatMessages', payload: { mlmUsername: referrer.username } }),
          ...entry(translate('view_profile'), { type: 'root.profile', payload: { username: referrer.username } }),
        ]
      : []),
  ];
  return (
    <LabelValueRow
      label={translate('referrer')}
      value={
        <>
          <VText bold>{referrer ? referrer.username : `(${translate('no_referrer')})`}</VText>
          {items.length > 0 && (
            <SelectDropdownIcon
              testID="referrer"
              size="xs"
              alignRight
              noSelectedStyle
              toggleProps={{ icon: 'more' }}
              items={items}
            />
          )}
        </>
      }
    />
  );
}
