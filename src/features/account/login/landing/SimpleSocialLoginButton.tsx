import type { AnyColor } from '@/ui/base/palette';
import { Icon } from '@/ui/classic/Icon';
import { VButton } from '@/ui/classic/VButton';

export interface SocialLoginButtonProps {
  iconName: string;
  iconColor?: AnyColor;
  value: string;
  loading?: boolean;
  disabled?: boolean;
  onClick: () => void;
}

/** The way in with an account at another company. */
export const SimpleSocialLoginButton = ({ iconName, iconColor, value, ...button }: SocialLoginButtonProps) => (
  <VButton
    {...button}
    variant="tertiary"
    outline
    block
    alignItems="center"
    icon={<Icon icon={iconName} size={24} color={iconColor} />}
  >
    {value}
  </VButton>
);
