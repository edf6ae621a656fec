import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Badge } from '@/ui/classic/Badge';
import { Lozenge } from '@/ui/classic/Lozenge';

export const NewTag = () => <Badge variant="red" size="sm" value={translate('menu_new')} />;
export const BetaTag = () => <Badge variant="blue" size="sm" value="Beta" />;

/** The money that one buys coins with. */
export const BuyCryptoFiat = ({ value }: { value: string }) => (
  <Lozenge special variant="primary" size="xs">
    {value}
  </Lozenge>
);

/** How far the user has proven who they are. */
export const LevelTag = () => <Lozenge variant="success-light">{`Level.${useCurrentUser()?.level ?? 0}`}</Lozenge>;
