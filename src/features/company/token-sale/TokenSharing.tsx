import { ImageSVG } from '@/ui/classic/ImageSVG';
import { PlainText } from '@/ui/classic/PlainText';
import { useLgScreen } from '@/ui/kit/config/screens';
import { SaleSection } from './SaleSection';

export const TokenSharing = () => (
  <SaleSection itemSpacing="xl" title="Phân phối token">
    <ImageSVG icon="chart" width="100%" height={useLgScreen() ? 350 : 250} />
    <PlainText size={16} align="center">
      Mua nhà 60% · Cộng đồng 15% · Đội ngũ 15% · Dự phòng 5% · Đợt bán này 5%
    </PlainText>
  </SaleSection>
);
TokenSharing.displayName = 'LaunchPad-TokenSharing';
