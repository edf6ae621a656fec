import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatDateTime } from '@/core/dates';
import { useCurrentUser } from '@/core/session';
import { hasDocumentsToSend, whyNothingToSend } from '@/features/verification/hasDocumentsToSend';
import { isRefusedForGood } from '@/features/verification/isRefusedForGood';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { selectGiftTerms } from './slice';

/** Where the gift is, as the servers said when they drew it. */
export function GiftTerms() {
  const { conditions = [], ends_at_timestamp } = useSelector(selectGiftTerms);
  if (conditions.every(({ met }) => met)) return <VText bold>{translate('solvira_unlock_des')}</VText>;
  return (
    <View testID="wheel-gift-terms">
      {conditions.map(({ type, percent, met }) => (
        <View key={type}>
          <VText align="center">
            {met ? translate('wheel_part_paid', { percent }) : translate(`wheel_part_${type}`, { percent })}
          </VText>
          {type === 'kyc' && !met && <WhyNotNow />}
        </View>
      ))}
      {ends_at_timestamp && (
        <VText align="center" color="text600">
          {translate('wheel_parts_until', { time: formatDateTime(ends_at_timestamp) })}
        </VText>
      )}
    </View>
  );
}

/** Why the part for a proven identity asks for nothing now: we have the documents, or take no more of them. */
function WhyNotNow() {
  const user = useCurrentUser();
  if (hasDocumentsToSend(user)) return null;
  const [title, text] = whyNothingToSend(user);
  return (
    <VText align="center" color="text600">
      {translate(isRefusedForGood(user) ? text : title)}
    </VText>
  );
}
