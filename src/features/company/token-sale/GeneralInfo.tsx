/*
 * Explains in fixed Vietnamese how the sale works with liquidity from one side, where the project
 * puts in only its token. It also warns that the price can fall and that the money spent can be
 * lost.
 */
import { PlainText } from '@/ui/classic/PlainText';
import { TOKEN } from './project';
import { SaleSection } from './SaleSection';

export const GeneralInfo = () => (
  <SaleSection itemSpacing="xxl" title="Hướng dẫn">
    <PlainText size={16} color="gray-darker">
      {`Đợt bán dùng thanh khoản một phía: dự án chỉ góp ${TOKEN} vào một cặp ảo với một token chỉ số, không cần góp thêm coin khác. Cách này cần ít vốn hơn và giữ phí giao dịch thấp hơn.`}
    </PlainText>
    <PlainText size={16} color="gray-darker">
      {`Cùng một cặp đó, về sau ${TOKEN} có thể được đổi sang những token khác có trong chỉ số. Giá token có thể giảm, và bạn có thể mất số tiền đã bỏ ra. Chỉ tham gia với số tiền bạn chấp nhận mất.`}
    </PlainText>
  </SaleSection>
);
GeneralInfo.displayName = 'LaunchPad-GeneralInfo';
