/*
 * Shows the confirmation card that takes the form's place after an article was sent, with two ways
 * on: one button navigates to the post group 'all', the other calls onNext. The card keeps no
 * state of its own, so bringing back an empty form is up to the component that passes onNext.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { getPostGroupToParams } from '../posts';

/** What happens with an article that has arrived. */
export function ArticleSent({ onNext }: { onNext: () => void }) {
  const stateGo = useStateGo();
  return (
    <Card>
      <View style={styles.words}>
        <VText heading={2} type="h4">
          {translate('submit_post_sent')}
        </VText>
        <VText type="l2" color="text700">
          {translate('submit_post_sent_note')}
        </VText>
        <Button
          fullWidth
          title={translate('submit_post_to_forum')}
          onPress={() => stateGo(getPostGroupToParams('all'))}
        />
        <Button fullWidth type="light" title={translate('submit_post_another')} onPress={onNext} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ words: { gap: 12 } });
