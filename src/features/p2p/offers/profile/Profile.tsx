import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentCoin } from '@/core/amounts';
import { selectUserP2pOfferListV2Point1Enabled } from '@/core/session';
import { useRedirectAfterLogin } from '@/features/account/login';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/classic/Col';
import { Hr } from '@/ui/classic/Hr';
import { Row } from '@/ui/classic/Row';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { LandingNavBar } from '../../my-trades/nav-bar';
import { OffersList } from '../offers-list';
import type { OfferType } from '../records';
import { ProfileFeedbackContents } from './ProfileFeedbackContents';
import { SummaryTable } from './SummaryTable';
import { TraderHead } from './TraderHead';
import { TradingSummary } from './TradingSummary';
import { usePublicProfile } from './usePublicProfile';

/** A trader as others see them. */
export function Profile({ match }: PageProps) {
  const { username, country } = match.params;
  const isNewest = useSelector(selectUserP2pOfferListV2Point1Enabled);
  if (!username) return <OwnProfileOfNobody />;
  return (
    <>
      {isNewest && <LandingNavBar />}
      <Container>
        <View style={styles.page}>
          <Trader username={username} country={country} />
        </View>
      </Container>
    </>
  );
}

interface TraderProps {
  username: string;
  /** Whose offers are shown there; all of them without it. */
  country?: string;
}

/** First what decides whether one trades with them at all, then their offers, and what there is to read. */
export function Trader({ username, country }: TraderProps) {
  const { profile, error, load } = usePublicProfile(username);
  const isWide = useLgScreen();
  const proofs = (
    <Card>{profile ? <SummaryTable publicProfile={profile} /> : <Skeleton rows={6} rowHeight={44} />}</Card>
  );
  const reviews = (
    <Card>
      <ProfileFeedbackContents username={username} />
    </Card>
  );
  const isBlocked = profile?.isBlocked ?? profile?.blocked_by_current_user;
  // Whoever lets them back finds their offers loaded anew.
  const offers = !isBlocked && <Offers username={username} country={country} />;
  if (error) return <LoadFailed message={error} onReload={load} />;
  return (
    <>
      <Card size={isWide ? 'xl' : 'md'} style={styles.head}>
        <TraderHead username={username} profile={profile} />
        {profile ? <TradingSummary profile={profile} /> : <Skeleton rows={1} rowHeight={48} />}
      </Card>
      {isWide ? (
        <>
          <Row>
            <Col lg={6}>{proofs}</Col>
            <Col lg={6}>{reviews}</Col>
          </Row>
          {offers}
        </>
      ) : (
        <>
          {proofs}
          {offers}
          {reviews}
        </>
      )}
    </>
  );
}

function Offers({ username, country: countryCode }: TraderProps) {
  const filters = (offerType: OfferType) => ({ coin: getCurrentCoin(), offerType, countryCode, username });
  return (
    <View style={styles.offers}>
      <OffersList offerScope="personal" filters={filters('sell')} pageKey="sell-page" />
      <Hr />
      <OffersList offerScope="personal" filters={filters('buy')} pageKey="buy-page" />
    </View>
  );
}

/** "/profile" is the reader's own page, and nobody is signed in. */
function OwnProfileOfNobody() {
  const logIn = useRedirectAfterLogin();
  return (
    <Container>
      <EmptyBox
        title={translate('other_login_first')}
        btnTitle={translate('log_in')}
        onPress={() => logIn({ type: 'root.profile.redirect' })}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16 },
  head: { gap: 20 },
  offers: { paddingTop: 4, paddingBottom: 16 },
});
