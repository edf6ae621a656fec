/*
 * Puts the status page together: it asks for a fresh user on mount, waits for the bank
 * verification, and turns both into one list of levels. Summary, rows and next step all work from
 * that same list, so they agree on what is proved and what comes next. The layout is either
 * stacked, with the next step in a bar, or in two columns, with the next step inside the card.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import type { CurrentUserRecord } from '@/core/session/records';
import { NoticeMessages } from '@/navigation/notices';
import { Container } from '@/ui/base/Container';
import { Card } from '@/ui/kit/Card';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useBankVerification } from '../bank';
import ContactSupportContainer from '../contact-support';
import { PendingPayment } from '../PendingPayment';
import { Assurance } from './Assurance';
import { HowFar } from './HowFar';
import { LevelList } from './LevelList';
import { levelsOf } from './levels';
import { NextStep } from './NextStep';
import { nextOf } from './summary';

/** How far the user has come with proving who they are, and the way to what comes next. */
export function KycStatusPage() {
  const dispatch = useDispatch();
  const user = useCurrentUser();
  // void makes the effect return undefined, as React would take anything else for a cleanup
  // function.
  useEffect(() => void dispatch(reloadUser({ hideLoading: true })), [dispatch]);
  // Levels is a component of its own so that its hooks run only once there is a user.
  return user ? <Levels user={user} /> : null;
}

function Levels({ user }: { user: CurrentUserRecord }) {
  const hasBar = useHasNextStepBar();
  const bank = useBankVerification();
  // null is an answer too, meaning that there is no verification; only undefined means that
  // nothing has arrived.
  const isKnown = bank.data !== undefined;
  // An error ends the waiting as well: the other levels can be shown without the bank's answer,
  // with the failure above them.
  if (!isKnown && !bank.error)
    return (
      <Container>
        <Skeleton rows={6} rowHeight={72} />
      </Container>
    );

  // A null answer passes undefined here, which levelsOf turns into 'empty', so the account can be
  // asked for. Without any answer 'unknown' keeps the bank step closed.
  const items = levelsOf(user, isKnown ? bank.data?.status : 'unknown');
  const next = nextOf(items);
  // One element for two places, and hasBar picks which: the bar or the card, never both.
  const nextStep = next && <NextStep item={next} />;
  return (
    <PageWithNextStep nextStep={hasBar && nextStep}>
      <Container testID="kyc-status">
        <View style={hasBar ? styles.stacked : styles.besides}>
          <View style={!hasBar && styles.summary}>
            <NoticeMessages places={['global']} />
            <Card size={hasBar ? 'md' : 'xl'} style={styles.card}>
              <HowFar items={items} />
              {!hasBar && nextStep}
            </Card>
            {!hasBar && <Assurance items={items} />}
          </View>
          <View style={!hasBar && styles.levels}>
            {bank.error && (
              <View style={styles.failed}>
                <LoadFailed isPart message={bank.error} onReload={bank.load} />
              </View>
            )}
            <LevelList items={items} user={user} />
            {hasBar && <Assurance items={items} />}
            <ContactSupportContainer />
            <PendingPayment />
          </View>
        </View>
      </Container>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({
  stacked: { paddingVertical: 12 },
  besides: { flexDirection: 'row', alignItems: 'flex-start', gap: 24 },
  summary: { flex: 5 },
  levels: { flex: 7 },
  failed: { paddingBottom: 12 },
  card: { gap: 20 },
});
