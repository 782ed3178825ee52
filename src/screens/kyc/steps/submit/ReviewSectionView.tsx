/*
 * Draws one section of the KYC review: a heading with an optional pencil, the labelled values, the
 * uploaded documents and a divider. It shows what `section` holds and reports a tap on the pencil
 * through `onEdit`, so the caller decides what editing does. `editable` settles whether there is a
 * pencil at all, whereas `disabled` leaves it in place, greyed and without effect.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { DashedDivider } from '@/components/kyc/DashedDivider';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { UploadedDocuments } from '../../preview/UploadedDocuments';
import { FieldLabel } from '../FieldLabel';
import { stepStyles } from '../step';
import type { ReviewSection } from './reviewSections';

interface Props {
  /**
   * The labels of its items serve as React keys, so they must differ within a section.
   */
  section: ReviewSection;
  disabled: boolean;
  onEdit(): void;
}

export function ReviewSectionView({ section, disabled, onEdit }: Props) {
  const { stepTitle, items, documents, editable } = section;
  // A lone item, such as the joined address, gets the full width and up to five lines. Otherwise
  // an item takes 48%, so two share a row with 4% between them, and a third starts the next row.
  const isSingle = items.length === 1;
  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <Text role="heading" defaultStyle={stepStyles.headingText}>
          {stepTitle}
        </Text>
        {editable && (
          <Touchable
            aria-label={`Edit ${stepTitle}`}
            hitSlop={12}
            disabled={disabled}
            onPress={onEdit}
          >
            <Icon
              name="pencil-outline"
              size={20}
              color={GlobalColors['slate-gray'][disabled ? 300 : 900]}
            />
          </Touchable>
        )}
      </View>
      <View style={styles.items}>
        {items.map(({ label, value }) => (
          <View key={label} style={[styles.item, { width: isSingle ? '100%' : '48%' }]}>
            <FieldLabel label={label} isRequired={false} />
            <Text numberOfLines={isSingle ? 5 : 2} defaultStyle={TextStyles.Compact.Medium.S}>
              {value}
            </Text>
          </View>
        ))}
      </View>
      <UploadedDocuments documents={documents} />
      <DashedDivider style={[stepStyles.divider, styles.divider]} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  items: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: Space.S7,
  },
  item: { gap: Space.S3 },
  divider: { marginTop: Space.S5 },
});
