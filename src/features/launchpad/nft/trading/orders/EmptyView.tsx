import { View } from 'react-native';
import { useRedirectAfterLogin } from '@/features/account/login';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import type { NftOrderTab, NftOrderType } from '../records';
import { FullWidthRow } from '../table/FullWidthRow';
import { useTabWord } from './useTabWord';

interface EmptyViewProps {
  /** The project's. */
  id: string;
  tabStatus: NftOrderTab;
  type: NftOrderType;
}

/** Who is signed out has no orders here yet. */
export function EmptyView({ id, tabStatus, type }: EmptyViewProps) {
  const t = useArtuvoTranslate();
  const redirectAfterLogin = useRedirectAfterLogin();
  const words = { type: t(`common.${type}`).toLowerCase(), status: useTabWord(type)(tabStatus).toLowerCase() };
  return (
    <FullWidthRow>
      <View style={{ alignItems: 'center', gap: 16, paddingVertical: 32 }}>
        <VText color="text500" align="center">
          {t('project.order-book.empty-user-order-book-guest', words)}
        </VText>
        <Button
          title={t('common.login')}
          onPress={() => redirectAfterLogin({ type: 'root.artuvo.project', payload: { id } })}
        />
      </View>
    </FullWidthRow>
  );
}
