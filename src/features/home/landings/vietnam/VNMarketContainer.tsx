/*
 * Builds the Vietnamese landing: banner, three steps, reasons, reviews and a last call to
 * register. VNMarketContainer does the page-wide set-up and VNMarketView lists the sections.
 * Sections that navigate or read review numbers call their own hooks, so nothing is handed down
 * through the view. Both ways in use targets from utmLogin.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { setTranslated } from '@/core/env';
import { useStateGo } from '@/core/location';
import {
  pickWithRequiredStats,
  ReviewCards,
  SourceRatings,
  usePublicReviewMeta,
} from '@/features/company/public-reviews';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { CallToAction } from '../market/CallToAction';
import { InfoText } from '../market/InfoText';
import { LandingSection } from '../market/LandingSection';
import { Point } from '../market/Point';
import { useMarketLanding } from '../market/useMarketLanding';
import { LandingBannerView } from './LandingBannerView';
import { reviews } from './reviews';
import { utmLogin } from './utmLogin';

/** Why one trades USDT here. The page speaks Vietnamese to everyone: it is made for Vietnam. */
export function VNMarketContainer() {
  useMarketLanding();
  // Runs once after mounting. The void matters: React takes what an effect returns for its
  // clean-up, and this way it gets undefined whatever setTranslated returns.
  useEffect(() => void setTranslated('Mua bán USDT'), []);
  return <VNMarketView />;
}

/**
 * Takes no props, so a render of the container brings it nothing new.
 */
const VNMarketView = withComponentMemo(
  () => (
    <>
      <VNLandingBannerContainer />
      <Steps />
      <Reasons />
      <ReviewInfoContainer />
      <RegisterContainer />
    </>
  ),
  'VNMarketView',
);

/**
 * Keeps navigation out of LandingBannerView, which knows only a callback. The heroBanner target
 * carries the mode 'quick-buy-sell' to the login route, unlike the register target further down.
 */
function VNLandingBannerContainer() {
  const stateGo = useStateGo();
  return <LandingBannerView onStart={() => stateGo(utmLogin.heroBanner)} />;
}

/**
 * The points are in the order a buyer goes through them, and the heading says three: change both
 * together.
 */
const Steps = () => (
  <LandingSection isWhite>
    <InfoText
      heading="Mua USDT trong ba bước"
      subHeading="Trước lần đầu, bạn xác minh số điện thoại và giấy tờ tùy thân."
    />
    <View style={styles.points}>
      <Point icon="user" title="Tạo tài khoản" text="Bạn chỉ cần một địa chỉ email." />
      <Point icon="bank" title="Chọn giá và chuyển khoản" text="So sánh giá rồi trả tiền từ ngân hàng của bạn." />
      <Point icon="wallet" title="Nhận USDT" text="USDT vào ví của bạn ngay khi người bán xác nhận đã nhận tiền." />
    </View>
  </LandingSection>
);

/**
 * These texts make promises about locked coins, support hours and disputes, and they are fixed
 * here, not translated, so a change in the service has to be carried over by hand.
 */
const Reasons = () => (
  <LandingSection>
    <InfoText heading="Vì sao chọn Vantorix" subHeading="Bạn luôn biết tiền và coin của mình đang ở đâu." />
    <View style={styles.points}>
      <Point
        icon="lock"
        title="USDT luôn được khóa"
        text="Chúng tôi khóa USDT của người bán cho đến khi khoản thanh toán được xác nhận."
      />
      <Point icon="chat" title="Hỗ trợ bằng tiếng Việt" text="Bộ phận hỗ trợ trả lời bạn cả ngày lẫn đêm." />
      <Point
        icon="shield"
        title="Khiếu nại có người xử lý"
        text="Nếu hai bên không thống nhất, chúng tôi xem bằng chứng rồi quyết định."
      />
    </View>
  </LandingSection>
);

/** Reviews stand here also while no site has told its numbers. */
function ReviewInfoContainer() {
  // The keys are taken from the picked numbers themselves, so SourceRatings is never asked for a
  // key that has no entry. With nothing picked the list of keys is empty, and the cards still show
  // because their reviews come from a local list.
  const pickedStats = pickWithRequiredStats(usePublicReviewMeta());
  return (
    <LandingSection isWhite>
      <InfoText heading="Khách hàng nói gì" subHeading="Từ những người giao dịch với chúng tôi nhiều năm." />
      <SourceRatings statKeys={Object.keys(pickedStats)} pickedStats={pickedStats} />
      <ReviewCards reviews={reviews} />
    </LandingSection>
  );
}

function RegisterContainer() {
  const stateGo = useStateGo();
  return (
    <LandingSection>
      <InfoText heading="Sẵn sàng giao dịch?" subHeading="Tạo tài khoản và xem giá USDT hôm nay." />
      <CallToAction title="Tạo tài khoản" onPress={() => stateGo(utmLogin.register)} />
    </LandingSection>
  );
}

/**
 * Points that do not fit side by side move to the next row.
 */
const styles = StyleSheet.create({ points: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });
