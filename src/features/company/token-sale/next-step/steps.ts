import type { RouteAction } from '@/core/location/records';
import type { CurrentUserRecord } from '@/core/session/records';

export interface SaleStep {
  title: string;
  text: string;
  button: string;
  /** Without one, the step is taken on the project's own site. */
  to?: RouteAction;
}

export const steps: SaleStep[] = [
  {
    title: 'Đăng nhập',
    text: 'Đăng nhập, hoặc tạo tài khoản Vantorix nếu bạn chưa có.',
    button: 'Đăng nhập',
    to: { type: 'root.login' },
  },
  {
    title: 'Xác minh danh tính',
    text: 'Bạn cần giấy tờ tùy thân và vài phút.',
    button: 'Xác minh',
    to: { type: 'root.kyc' },
  },
  {
    title: 'Mua trên trang của dự án',
    text: 'Chuẩn bị USDT trong ví, rồi làm theo hướng dẫn trên trang của dự án.',
    button: 'Mở trang của dự án',
  },
];

/** The place of that step in the list. */
export const VERIFYING = 1;

/** From here on somebody has proven who they are. */
const VERIFIED = 2;

/** Which step a reader has to take next. */
export function stepOf(user?: CurrentUserRecord | null) {
  if (!user) return 0;
  return (user.level ?? 0) < VERIFIED ? VERIFYING : 2;
}
