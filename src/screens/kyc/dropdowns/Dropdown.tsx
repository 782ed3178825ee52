import { type ReactNode, use, useEffect, useId, useRef, useState } from 'react';
import {
  Animated,
  Keyboard,
  type LayoutRectangle,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/common/Icon';
import { Backdrop } from '@/components/common/sheets/Backdrop';
import { Layer } from '@/components/common/sheets/Layer';
import type { KeyPress } from '@/hooks/useArrowFocus';
import { timing } from '@/platform/views/motion';
import { Space } from '@/theme/tokens';
import { DropdownContext } from './DropdownContext';
import { DropdownList, LIST_BORDER, type ListProps } from './DropdownList';
import { placeList } from './placeList';

interface Props<Value> extends ListProps<Value> {
  /** The field's accessible name. */
  'aria-label': string;
  disabled: boolean;
  chevronColor: string;
  style: StyleProp<ViewStyle>;
  /** The field's text. */
  children: ReactNode;
}

/** A field that opens its list in a layer, where neither a card nor a sheet can clip it. */
export function Dropdown<Value extends string | number>({
  'aria-label': name,
  disabled,
  chevronColor,
  style,
  children,
  onSelect,
  ...list
}: Props<Value>) {
  const { isOpen, open, close } = useGroup();
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const field = useRef<View>(null);
  const [fieldFrame, setFieldFrame] = useState<LayoutRectangle>();

  useEffect(() => {
    if (!isOpen) return;
    const measure = () =>
      field.current?.measure((_x, _y, width, height, x, y) =>
        setFieldFrame({ x, y, width, height }),
      );
    measure();
    // The page may scroll back when the keyboard closes.
    const subscription = Keyboard.addListener('keyboardDidHide', measure);
    Keyboard.dismiss();
    return () => {
      subscription.remove();
      setFieldFrame(undefined);
    };
  }, [isOpen]);

  const placement =
    isOpen && fieldFrame
      ? placeList(fieldFrame, list.data.length * list.rowHeight + 2 * LIST_BORDER, {
          top: insets.top + Space.S5,
          bottom: window.height - insets.bottom - Space.S5,
        })
      : undefined;
  const keyboardProps = {
    onKeyDown(event: KeyPress) {
      if (event.nativeEvent.key !== 'ArrowDown') return;
      event.preventDefault();
      open();
    },
  };

  return (
    <>
      <Pressable
        ref={field}
        role="button"
        aria-label={name}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={isOpen ? close : open}
        {...keyboardProps}
        style={[
          styles.field,
          style,
          placement && (placement.opensUp ? styles.underList : styles.overList),
        ]}
      >
        {children}
        <Chevron isUp={isOpen} color={chevronColor} />
      </Pressable>
      <Layer isHarmless isOpen={placement !== undefined} label={list.label} onBack={close}>
        <Backdrop onPress={close} />
        {placement && (
          <DropdownList
            {...list}
            placement={placement}
            onSelect={(item) => {
              close();
              onSelect(item);
            }}
          />
        )}
      </Layer>
    </>
  );
}

function useGroup() {
  const group = use(DropdownContext);
  const id = useId();
  if (!group) throw new Error('A dropdown must be inside a DropdownProvider');
  return {
    isOpen: group.openDropdownId === id,
    open: () => group.setOpenDropdownId(id),
    close: () => group.setOpenDropdownId(undefined),
  };
}

function Chevron({ isUp, color }: { isUp: boolean; color: string }) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = timing(turn, { toValue: isUp ? 1 : 0, duration: 250 });
    animation.start();
    return () => animation.stop();
  }, [isUp, turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name="chevron-down" size={22} color={color} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  overList: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  underList: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
