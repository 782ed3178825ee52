/*
 * Lets the user enter a UPI id in two parts: text in a KycFormField and a handle picked from a
 * list that unfolds below it. The toggle sits in the field as its accessory. A choice goes to the
 * parent through setUpiHandle, and the new handle comes back as a prop; just the open state of the
 * list is kept here. Opening and choosing also scroll the parent.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { LinkText } from '@/components/common/text/LinkText';
import { platformName } from '@/platform/platformName';
import { legacyColors } from '@/theme/palette';
import { Color, GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { KycFormField, type KycFormFieldProps } from './KycFormField';
import { offeredHandles, type UpiHandles } from './upi';

interface Props extends Pick<KycFormFieldProps, 'value' | 'setValue' | 'error' | 'disabled'> {
  upiHandle: string;
  upiHandles: UpiHandles;
  setUpiHandle(handle: string): void;
  /**
   * Opens the table of apps, which is separate from the list to choose from.
   */
  openUpiListModal(): void;
  scrollToTop(): void;
  scrollToNameRef(): void;
}

/** The part before the "@" is typed; the handle is chosen from a list. */
export function UpiField({
  upiHandle,
  upiHandles,
  setUpiHandle,
  openUpiListModal,
  scrollToTop,
  scrollToNameRef,
  ...field
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // Closes the list when the form becomes busy, so that no handle can be chosen during a save.
  // Setting state while rendering makes React render again at once, and the test of isOpen keeps
  // that from looping. The list stays closed when the field is enabled again.
  if (isOpen && field.disabled) setIsOpen(false);

  function toggle() {
    setIsOpen(!isOpen);
    Keyboard.dismiss(); // it would cover the list
    scrollToNameRef();
  }

  // The parent gets the handle before the list closes; choosing the current one again closes it
  // too.
  function choose(handle: string) {
    setUpiHandle(handle);
    setIsOpen(false);
    scrollToTop();
  }

  // The field's props are spread first, so the type, label and accessory set here can't be
  // replaced by them.
  return (
    <View style={styles.column}>
      <KycFormField
        {...field}
        type="upiId"
        label="UPI Id"
        accessory={
          <Touchable
            aria-label={`UPI handle: ${upiHandle}`}
            aria-expanded={isOpen}
            disabled={field.disabled}
            onPress={toggle}
            style={styles.toggle}
          >
            <Text color="mid" defaultStyle={styles.handle}>
              {upiHandle}
            </Text>
            <Icon
              name={isOpen ? 'chevron-up' : 'chevron-down'}
              size={20}
              color={Color.Icon.mid.LIGHT}
            />
          </Touchable>
        }
      />
      {isOpen && <HandleList upiHandles={upiHandles} current={upiHandle} onChoose={choose} />}
      <LinkText onPress={openUpiListModal} style={styles.link}>
        See the list of supported UPI handles
      </LinkText>
    </View>
  );
}

interface ListProps {
  upiHandles: UpiHandles;
  current: string;
  onChoose(handle: string): void;
}

/** It takes up room instead of floating: Android ignores touches outside a parent's bounds. */
function HandleList({ upiHandles, current, onChoose }: ListProps) {
  // The list scrolls inside a scrolling screen, which Android allows only with
  // nestedScrollEnabled. With "handled", a tap on an option counts at once even if the keyboard is
  // open. The key joins name and handle, because two apps may share a handle.
  return (
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.list}>
      <View role="radiogroup" aria-label="UPI handles">
        {offeredHandles(upiHandles, platformName).map(({ name, handle }) => (
          <HandleOption
            key={name + handle}
            handle={handle}
            isCurrent={handle === current}
            onChoose={onChoose}
          />
        ))}
      </View>
    </ScrollView>
  );
}

interface OptionProps extends Pick<ListProps, 'onChoose'> {
  handle: string;
  isCurrent: boolean;
}

/**
 * The current option is marked by colour and weight for the eye, and by aria-checked for screen
 * readers.
 */
function HandleOption({ handle, isCurrent, onChoose }: OptionProps) {
  return (
    <Touchable
      role="radio"
      aria-checked={isCurrent}
      onPress={() => onChoose(handle)}
      style={styles.option}
    >
      <Text color="mid" defaultStyle={styles.handle} style={isCurrent && styles.current}>
        {handle}
      </Text>
    </Touchable>
  );
}

/**
 * Options have this fixed height so that the list can end within a row: 4.5 * 40 = 180 shows four
 * rows and half of the fifth.
 */
const ROW_HEIGHT = 40;

const styles = StyleSheet.create({
  column: { gap: Space.S2 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S2,
    paddingHorizontal: Space.S5,
  },
  handle: { fontSize: 14 },
  list: {
    alignSelf: 'flex-end',
    minWidth: 180,
    maxHeight: 4.5 * ROW_HEIGHT, // the half row shows that it scrolls
    borderWidth: 1,
    borderColor: GlobalColors.strokeLight,
    borderRadius: Radius.M,
  },
  option: {
    justifyContent: 'center',
    height: ROW_HEIGHT,
    paddingHorizontal: Space.S6,
    outlineOffset: -2,
  },
  current: { fontWeight: '700', color: legacyColors.secondary },
  // The height enlarges the touch area into the gap below.
  link: {
    alignSelf: 'flex-start',
    minHeight: 44,
    marginBottom: -Space.S6,
    paddingTop: Space.S5,
    fontSize: 12,
    color: legacyColors.secondary,
  },
});
