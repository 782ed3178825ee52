/*
 * Fills the screen with a titled list to choose one item from. Both the value and the open state
 * belong to the parent, so nothing is remembered here between showings. The back action, the close
 * button, Escape in the list and a choice all end in the same `close`, and only a choice calls
 * `setValue` first.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppStyles, Colors } from '@/theme/appStyles';
import { TextComponent } from '@/theme/TextComponent';
import { Layer } from '../sheets/Layer';
import { Touchable } from '../Touchable';
import { type Option, OptionList } from './OptionList';

interface Props<Value> {
  open: boolean;
  setOpen(open: boolean): void;
  items: readonly Option<Value>[];
  value?: Value;
  /**
   * `NoInfer` makes TypeScript take the value type from `items` and `value`, so a setter of
   * another type is an error instead of widening it.
   */
  setValue(value: NoInfer<Value>): void;
}

const TITLE = 'Select Date';

/** A list of dates over the whole screen, without a field of its own. */
export function DropDownPickerModal<Value extends string | number>({
  open,
  setOpen,
  items,
  value,
  setValue,
}: Props<Value>) {
  // The layer covers the whole screen, so the padding keeps the header and the last options clear
  // of system bars.
  const insets = useSafeAreaInsets();
  const close = () => setOpen(false);
  return (
    <Layer isOpen={open} label={TITLE} onBack={close} animationType="slide" transparent={false}>
      <View style={[AppStyles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <View style={styles.head}>
          <TextComponent style={styles.title}>{TITLE}</TextComponent>
          <Touchable aria-label="Close" hitSlop={12} onPress={close}>
            <MaterialCommunityIcons name="close" size={20} color="black" />
          </Touchable>
        </View>
        <OptionList
          label={TITLE}
          options={items}
          value={value}
          onSelect={(next) => {
            setValue(next);
            close();
          }}
          onClose={close}
        />
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: Colors.secondary },
});
