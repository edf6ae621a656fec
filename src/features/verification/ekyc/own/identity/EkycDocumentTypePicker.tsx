/*
 * Shows one pressable box per offered document and passes the pressed one to `onChoose`. No
 * selection is kept and there is no button to go on: the press is the choice, and `EkycIdentity`
 * replaces this screen in answer.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { RequiredDocument } from '../../../records';
import { EkycAbsoluteView } from '../EkycAbsoluteView';
import { StepCard } from '../StepCard';

interface Props {
  /**
   * `value` is the key of each box and what `EkycIdentity` finds the chosen document by, so it
   * must be unique in the list.
   */
  documents: RequiredDocument[];
  onChoose(document: RequiredDocument): void;
}

/** With which of the country's documents somebody proves who they are. */
export const EkycDocumentTypePicker = ({ documents, onChoose }: Props) => (
  <EkycAbsoluteView>
    <StepCard title={translate('ekyc_choose_document')} description={translate('ekyc_choose_document_help')}>
      {documents.map(document => (
        <Box
          key={document.value}
          padding="4x"
          borderColor="gray200"
          accessibilityLabel={document.label}
          onPress={() => onChoose(document)}
        >
          <View style={styles.row}>
            <Icon name="ekyc-document" color="primaryA" />
            <VText type="l2" bold style={styles.label}>
              {document.label}
            </VText>
            <Icon name="chevron-right" size={20} color="text500" />
          </View>
        </Box>
      ))}
    </StepCard>
  </EkycAbsoluteView>
);

/**
 * The label takes the room between the two icons, which keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
});
