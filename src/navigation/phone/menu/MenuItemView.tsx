/*
 * Lays out one pressable row: the label, after an icon if one is given, and free content at the
 * right end. It fetches the store's dispatch and the page navigation itself and hands both to the
 * handler, so that callers need no hooks of their own.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Dispatch } from 'redux';
import { useStateGo } from '@/core/location';
import { IconWithText } from '@/ui/classic/IconWithText';
import { DEFAULT_ICON_PROPS_24 } from '@/ui/classic/iconProps';
import { PlainText } from '@/ui/classic/PlainText';

type StateGo = ReturnType<typeof useStateGo>;

interface MenuItemViewProps {
  icon?: string;
  text: ReactNode;
  rightContent?: ReactNode;
  /** False leaves the row out. */
  show?: boolean;
  isHightLight?: boolean;
  /**
   * Takes whichever way it needs: LoyaltyRow uses only `dispatch`, CompanySection only `stateGo`.
   */
  onClick: (dispatch: Dispatch, stateGo: StateGo) => void;
  testID?: string;
}

/** A row of the menu. */
export function MenuItemView({
  icon,
  text,
  rightContent,
  show = true,
  isHightLight,
  onClick,
  testID,
}: MenuItemViewProps) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // Must stay below the hooks: React needs the same hooks in each render, also when `show`
  // changes.
  if (!show) return null;
  // Kept to one line because the row has a fixed height; a long text is cut off instead of growing
  // into the next row.
  const label = <PlainText clampLines={1}>{text}</PlainText>;
  return (
    <Pressable role="button" testID={testID} onPress={() => onClick(dispatch, stateGo)} style={styles.row}>
      <View style={styles.text}>
        {icon ? (
          <IconWithText icon={icon} iconProps={DEFAULT_ICON_PROPS_24} spacing="md" isHightLight={isHightLight}>
            {label}
          </IconWithText>
        ) : (
          label
        )}
      </View>
      <View>{rightContent}</View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  text: { flexShrink: 1 },
});
