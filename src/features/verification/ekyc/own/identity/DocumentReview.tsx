/*
 * Lists the parts of a finished document as rows, each with a check mark and a button to redo it.
 * A document without sides gets a row per typed field, and all of those buttons call the same
 * `onTypeAgain`. A photographed one gets a row per side, whose button dispatches
 * `recapturePhotoData` for that side alone. No state is kept here: the parent decides when the
 * document is whole and shows this.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { beforeValue, translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { EkycDocumentEntry, RequiredDocument } from '../../../records';
import { recapturePhotoData } from '../../actions';
import { StepCard } from '../StepCard';
import { countSides, sideOf, sidesOf } from './sides';

interface Props {
  document: RequiredDocument;
  entry?: EkycDocumentEntry;
  onTypeAgain(): void;
}

/** Everything of a document that is ready to be handed in, and the way back to each part of it. */
export function DocumentReview({ document, entry, onTypeAgain }: Props) {
  const dispatch = useDispatch();
  // Curried so that each row gets a handler of its own: `takeAgain(2)` dispatches nothing until
  // its button is pressed. Sides count from 1, as in `sidesOf`.
  const takeAgain = (subStep: number) => () => dispatch(recapturePhotoData({ documentType: document, subStep }));
  return (
    <StepCard title={translate('ekyc_document_ready')} description={translate('ekyc_only_reviewers')}>
      {countSides(document) === 0
        ? document.meta?.fields?.map(({ key, label }) => (
            <Part
              key={key}
              name={`${beforeValue(label)}${entry?.docInfo?.[key]}`}
              change={translate('ekyc_change')}
              onChange={onTypeAgain}
            />
          ))
        : sidesOf(document).map(side => (
            <Part
              key={side}
              name={sideOf(document, side).name}
              change={translate('ekyc_retake')}
              onChange={takeAgain(side)}
            />
          ))}
    </StepCard>
  );
}

/**
 * The visible title is the same in all rows of a document, so the accessibility label adds the
 * name to tell the buttons apart.
 */
const Part = ({ name, change, onChange }: { name: string; change: string; onChange(): void }) => (
  <View style={styles.row}>
    <Icon name="check" size={20} color="green500" />
    <VText bold style={styles.name}>
      {name}
    </VText>
    <Button
      type="text"
      size="small"
      title={change}
      accessibilityLabel={`${beforeValue(change)}${name}`}
      onPress={onChange}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
