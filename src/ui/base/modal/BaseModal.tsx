import { type ReactNode, useId, useLayoutEffect, useRef, useState } from 'react';
import { type DimensionValue, Pressable, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { statusBarHeight } from '@/platform/bars';
import { movement } from '@/platform/movement';
import { restPresses } from '@/platform/pressRest';
import { ScreenLayer } from '@/platform/ScreenLayer';
import { ContentWrapper } from '../../kit/ContentWrapper';
import { useConfig, useConfigColors } from '../../kit/config/ConfigProvider';
import { getHexColor } from '../../kit/config/getHexColor';
import { useMdScreen } from '../../kit/config/screens';
import { ToastsOverLayer } from '../../toast/ToastsOverLayer';
import { Arrival } from '../Arrival';
import { useStaysFor } from '../useStaysFor';
import { DragHandle } from './DragHandle';
import { FreshContexts } from './FreshContexts';
import { ModalTitleContext } from './ModalTitleContext';

interface BaseModalProps {
  isOpen: boolean;
  /** Escape or the back button was pressed or, with `closesOutside`, the screen beside the modal. */
  onClose?: () => void;
  closesOutside?: boolean;
  /** "sheet": at the lower edge of a phone, in the middle of a wide window. */
  place?: 'middle' | 'top' | 'sheet';
  /** The most that it takes; "content" takes what the content needs. */
  width?: DimensionValue | 'content';
  /** "100%" is all of the screen. */
  height?: DimensionValue;
  /** A sheet can be pulled down by so many pixels of its upper edge. */
  gripHeight?: number;
  isAnimated?: boolean;
  /** What a screen reader calls it when it has no title. */
  label?: string;
  testID?: string;
  children?: ReactNode;
}

/** The one modal: a panel over the dimmed screen. Several lie on top of each other, and only the latest can be used. */
export function BaseModal({ isOpen, isAnimated = true, children, ...props }: BaseModalProps) {
  const time = movement(isAnimated ? 200 : 0);
  const isDrawn = useStaysFor(isOpen, time);
  // On its way out it shows what it held: callers empty their modals as they close them.
  const content = useRef(children);
  if (isOpen) content.current = children;
  if (!isDrawn) return null;
  return (
    <Surface {...props} leaves={!isOpen} time={time}>
      {content.current}
    </Surface>
  );
}

interface SurfaceProps extends Omit<BaseModalProps, 'isOpen' | 'isAnimated'> {
  leaves: boolean;
  time: number;
}

function Surface({ place = 'middle', onClose, closesOutside, gripHeight, leaves, time, ...props }: SurfaceProps) {
  const titleId = useId();
  const isSheet = !useMdScreen() && place === 'sheet';
  const [pulled, setPulled] = useState(0);
  const look = useLook(isSheet, props);
  const motion = { leaves, time };
  // The second press of a double one would close it, or say yes.
  useLayoutEffect(restPresses, []);

  const panel = (
    <Arrival
      {...motion}
      from={isSheet ? 'below' : 'here'}
      testID={props.testID}
      role="dialog"
      aria-modal
      aria-label={props.label ?? translate('information')}
      aria-labelledby={titleId}
      tabIndex={-1}
      style={[look, { marginBottom: -pulled }]}
    >
      {isSheet && gripHeight && onClose && <DragHandle height={gripHeight} onDrag={setPulled} onClose={onClose} />}
      <ModalTitleContext value={titleId}>{props.children}</ModalTitleContext>
    </Arrival>
  );
  const outside = (
    <Pressable
      aria-hidden
      tabIndex={-1}
      disabled={!closesOutside}
      onPress={onClose}
      style={[StyleSheet.absoluteFill, styles.outside]}
    />
  );
  return (
    <ScreenLayer leaves={leaves} onBack={onClose}>
      <Arrival {...motion} from="here" style={[StyleSheet.absoluteFill, useBackdrop()]} />
      <FreshContexts>
        {isSheet ? (
          <View style={styles.sheet}>
            {outside}
            {panel}
          </View>
        ) : (
          <ContentWrapper centered={place !== 'top'}>
            {outside}
            <View pointerEvents="box-none" style={styles.middle}>
              {panel}
            </View>
          </ContentWrapper>
        )}
      </FreshContexts>
      <ToastsOverLayer />
    </ScreenLayer>
  );
}

const useBackdrop = () => ({ backgroundColor: useConfig('modal').backdropColor });

function useLook(isSheet: boolean, { width, height }: Pick<BaseModalProps, 'width' | 'height'>): ViewStyle {
  const modal = useConfig('modal');
  const sheet = useConfig('bottomSheet');
  const colors = useConfigColors();
  // Above a sheet that takes all of the screen, no strip of the page is left.
  const isFull = isSheet && height === '100%';
  const maxHeight = useWindowDimensions().height - statusBarHeight - (isFull ? 0 : 32);
  const common: ViewStyle = {
    overflow: 'hidden',
    maxHeight,
    height: height === '100%' ? maxHeight : height,
    ...(noOutline as ViewStyle),
  };
  if (isSheet)
    return {
      ...common,
      flexShrink: 1, // above a keyboard there is less room
      backgroundColor: getHexColor(colors, sheet.backgroundColor),
      borderTopLeftRadius: isFull ? 0 : sheet.borderRadius,
      borderTopRightRadius: isFull ? 0 : sheet.borderRadius,
    };
  return {
    ...common,
    backgroundColor: getHexColor(colors, modal.backgroundColor),
    borderRadius: modal.borderRadius,
    width: width === 'content' ? undefined : '100%',
    maxWidth: width === 'content' ? '100%' : (width ?? modal.maxWidth),
  };
}

/** The focus is on the panel only so that a screen reader begins there. */
const noOutline = { outlineStyle: 'none' };

const styles = StyleSheet.create({
  outside: { cursor: 'auto' },
  sheet: { flex: 1, justifyContent: 'flex-end', paddingTop: statusBarHeight },
  middle: { alignItems: 'center', padding: 16 },
});
