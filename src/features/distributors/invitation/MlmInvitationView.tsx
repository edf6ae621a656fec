/*
 * Shows an invitation into a distributor's network and takes the answer. The view hands the token
 * of the address to a wrapped part that loads the invitation, and spreads the state of its slice
 * over it. That part shows the invitation with its two buttons, or a way to the user's own network
 * when there is none to answer. An answer goes out as an action, and comes back as the reply that
 * locks the buttons.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { formatDateTime } from '@/core/dates';
import { selectUserMlmEnabled, useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { type LoadedList, type PageProps, withLoading } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { TwoColCompact } from '@/ui/classic/TwoColCompact';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared';
import { acceptMlmInvitation, fetchMlmInvitation, rejectMlmInvitation } from './actions';
import type { MlmInvitation } from './records';
import { mlmInvitation } from './slice';

interface Props extends LoadedList {
  /**
   * Null or an object without a token both count as no invitation.
   */
  invitation: Partial<MlmInvitation> | null;
  /**
   * The answer that was given, nothing as long as there is none.
   */
  reply?: 'accepted' | 'rejected';
}

/**
 * withLoading stands around the content, so the loading state, the filters and onLoad are meant
 * for it, while the content itself reads only the invitation and the reply.
 */
const Invitation = withLoading()(({ invitation, reply }: Props) => {
  // Both answers are dispatched without a token or a name, so the view does not say which
  // invitation is meant. With the reply rejected, the button to decline shows that it is loading
  // and both are disabled, so a second answer cannot be pressed.
  const dispatch = useDispatch();
  const username = useCurrentUser()?.username;
  // Has to come before the fields are read, as the invitation may be null.
  if (!invitation?.token) return <NoInvitation />;
  // Without a time of expiry nothing is formatted, and the text gets the missing value as it is.
  const { inviter_username: inviter, expired_at_timestamp } = invitation;
  return (
    <View style={styles.parts}>
      <VText type="h4" heading={2}>
        {translate('distributor_invitation', { inviter })}
      </VText>
      {translate('distributor_benefit_content')}
      <VText color="text600">
        {translate('distributor_invitation_for', {
          username,
          date: expired_at_timestamp && formatDateTime(expired_at_timestamp),
        })}
      </VText>
      <TwoColCompact
        leftCol={
          <Button
            fullWidth
            type="light"
            title={translate('distributor_decline')}
            loading={reply === 'rejected'}
            disabled={reply !== undefined}
            onPress={() => dispatch(rejectMlmInvitation())}
          />
        }
        rightCol={
          <Button
            fullWidth
            title={translate('distributor_accept')}
            loading={reply === 'accepted'}
            disabled={reply !== undefined}
            onPress={() => dispatch(acceptMlmInvitation())}
          />
        }
      />
    </View>
  );
});

/** Whoever has accepted it long ago, and opens its link again, is looking for their network. */
function NoInvitation() {
  // Whoever is in no network sees nothing here, as false renders nothing.
  const isDistributor = useSelector(selectUserMlmEnabled);
  return (
    isDistributor && (
      <RootLink isTarget to={{ type: 'root.mlm', payload: { group: 'profile' } }}>
        {translate('distributor_profile')}
      </RootLink>
    )
  );
}

/** Somebody is asked into the network of another: what that means, and their answer. */
export function MlmInvitationView({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  // Has to hold the fields under the names that the wrapped part knows, invitation and reply among
  // them, because it is spread over it as props.
  const state = useSelector(mlmInvitation.select);
  return (
    <ContainerCompact>
      <PageHead title={translate('distributor_invitation_title')} />
      <Box padding="6x" backgroundColor="white">
        <Invitation
          {...state}
          filters={{ token: match.params.token }}
          onLoad={({ token }) => dispatch(fetchMlmInvitation(String(token)))}
        />
      </Box>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ parts: { gap: 16 } });
