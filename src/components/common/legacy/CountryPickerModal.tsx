/*
 * Shows countries in a layer and reports the one that is pressed. Typed text goes into the
 * `search` state, each render filters the list with it through `findCountries`, and a pressed row
 * hands its codes to `onSelect`. Visibility and selection belong to the parent: the modal only
 * asks to close through `onClose`, and a new selection is marked once `selected` comes back
 * changed.
 */
import { FlashList } from '@shopify/flash-list';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CountryEntry } from '@/constants/countries';
import { ASSET_HOST } from '@/settings/company';
import { ACUMINPRO_FONT } from '@/theme/AcuminProText';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { Icon } from '../Icon';
import { Field, FieldBox } from '../inputs/Field';
import { Picture } from '../Picture';
import { PageLayer } from '../sheets/PageLayer';
import { Touchable } from '../Touchable';
import { findCountries } from './findCountries';

interface Country {
  /** The dialling code without "+". */
  cCode: string;
  /**
   * Identifies the country, since several can share one dialling code, as the United States and
   * Canada do with 1.
   */
  iso2: string;
}

interface Props {
  /** The `iso2` code of the selected country. */
  selected: string;
  visible: boolean;
  /**
   * The close button and the layer's `onBack` both end here; the layer stays open until the parent
   * changes `visible`.
   */
  onClose(): void;
  onSelect(country: Country): void;
}

/** A searchable list of dialling codes. The parent closes it, including after `onSelect`. */
export function CountryPickerModal({ selected, visible, onClose, onSelect }: Props) {
  // Lives outside the layer's content, so the text outlasts closing for as long as the parent
  // keeps this component mounted.
  const [search, setSearch] = useState('');

  return (
    <PageLayer isHarmless isOpen={visible} label="Select Country" onBack={onClose}>
      <View style={styles.head}>
        <TextComponent style={styles.title}>Select Country</TextComponent>
        <Touchable aria-label="Close" hitSlop={12} onPress={onClose} style={styles.close}>
          <Icon name="close" size={24} color="black" />
        </Touchable>
      </View>
      <FieldBox style={styles.search}>
        <Field
          aria-label="Search"
          placeholder="Search"
          placeholderTextColor="gray"
          tint="gray"
          autoCorrect={false}
          value={search}
          onChangeText={setSearch}
          style={styles.field}
        />
      </FieldBox>
      <FlashList
        data={findCountries(search)}
        keyExtractor={({ iso2 }) => iso2}
        renderItem={({ item }) => (
          <CountryRow country={item} isSelected={item.iso2 === selected} onSelect={onSelect} />
        )}
        ListEmptyComponent={<TextComponent style={styles.empty}>No country found</TextComponent>}
        // On by default; it would follow the top row when the search changes.
        maintainVisibleContentPosition={{ disabled: true }}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
    </PageLayer>
  );
}

interface RowProps extends Pick<Props, 'onSelect'> {
  country: CountryEntry;
  isSelected: boolean;
}

/**
 * `memo` spares rows whose props are unchanged while the user types. It compares by identity, so
 * an `onSelect` created anew in each parent render makes the rows render again.
 */
const CountryRow = memo(function CountryRow({ country, isSelected, onSelect }: RowProps) {
  const { name, iso2, countryCode } = country;
  const color = isSelected ? legacyColors.secondary : 'black';
  return (
    <Touchable
      aria-pressed={isSelected}
      onPress={() => onSelect({ cCode: countryCode, iso2 })}
      style={styles.row}
    >
      <Picture uri={`${ASSET_HOST}app/images/country+flags/${iso2}.png`} style={styles.flag} />
      <TextComponent style={[styles.name, { color }]}>{name}</TextComponent>
      <TextComponent style={[styles.code, { color }]}>{`+ ${countryCode}`}</TextComponent>
    </Touchable>
  );
});

/**
 * `flex: 1` on the title and the name takes the spare width, which pushes the close button and the
 * code to the right.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginTop: 5, padding: 10 },
  title: { flex: 1, fontSize: 22, fontWeight: 'bold' },
  close: { marginLeft: 10 },
  search: { marginHorizontal: 10, borderRadius: 5, backgroundColor: '#e6e6e6' },
  field: { height: 40, paddingHorizontal: 10, fontFamily: ACUMINPRO_FONT.REGULAR },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingHorizontal: 20 },
  flag: { width: 30, height: 30, marginRight: 10 },
  name: { flex: 1, fontSize: 18 },
  code: { fontSize: 16 },
  empty: { padding: 20, fontSize: 16, textAlign: 'center' },
});
