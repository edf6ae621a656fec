import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectIsUserLoading } from '@/core/session';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { Loading } from '@/ui/classic/Loading';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';

/** For who is no distributor: how one becomes one, and what everybody can learn already. */
export function BenefitsIntroduction() {
  const dispatch = useDispatch();
  // Who has just accepted an invitation is here before their record says so.
  if (useSelector(selectIsUserLoading)) return <Loading />;
  return (
    <Box padding="6x" backgroundColor="white" style={styles.box}>
      <VText type="h5" heading={2}>
        {translate('distributor_not_yet')}
      </VText>
      <VText>{translate('distributor_by_invitation')}</VText>
      <Button
        align="left"
        title={translate('distributor_see_courses')}
        onPress={() => void dispatch(stateGo({ type: 'root.mlm', payload: { group: 'learn-and-earn' } }))}
      />
    </Box>
  );
}

const styles = StyleSheet.create({ box: { gap: 12 } });
