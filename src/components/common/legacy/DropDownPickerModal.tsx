/*
 * Puts a titled header and an `OptionList` in a layer whose visibility the parent controls. The
 * close button, the layer's `onBack` and the list's `onClose` all ask for `setOpen(false)`; a
 * choice first goes to `setValue` and then closes the layer the same way.
 */
import { StyleSheet, View } from 'react-native';
import { AppStyles } from '@/theme/appStyles';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import type { Choice } from '@/utils/choice';
import { OptionList } from '../dropDown/OptionList';
import { Icon } from '../Icon';
import { PageLayer } from '../sheets/PageLayer';
import { Touchable } from '../Touchable';

interface Props<Value> {
  open: boolean;
  setOpen(open: boolean): void;
  items: readonly Choice<Value>[];
  value?: Value;
  /**
   * `NoInfer` makes TypeScript take `Value` from `items` and `value`, so a setter of another type
   * is an error and can't influence the inferred type.
   */
  setValue(value: NoInfer<Value>): void;
}

const TITLE = 'Select Date';

/** A full-screen list of dates. The parent renders the field that opens it. */
export function DropDownPickerModal<Value extends string | number>({
  open,
  setOpen,
  items,
  value,
  setValue,
}: Props<Value>) {
  const close = () => setOpen(false);
  return (
    <PageLayer isHarmless isOpen={open} label={TITLE} onBack={close}>
      <View style={AppStyles.screen}>
        <View style={styles.head}>
          <TextComponent style={styles.title}>{TITLE}</TextComponent>
          <Touchable aria-label="Close" hitSlop={12} onPress={close}>
            <Icon name="close" size={20} color="black" />
          </Touchable>
        </View>
        <OptionList
          label={TITLE}
          options={items}
          value={value}
          onSelect={(next) => {
            // Reported without comparing it to the current value.
            setValue(next);
            close();
          }}
          onClose={close}
        />
      </View>
    </PageLayer>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: legacyColors.secondary },
});
