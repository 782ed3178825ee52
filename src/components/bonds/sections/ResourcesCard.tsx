import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { SectionCard } from '../SectionCard';
import { openDocument } from './openDocument';

interface Props {
  resources: readonly { label: string; url?: string }[];
}

/** Links to an asset's documents. */
export function ResourcesCard({ resources }: Props) {
  return (
    <SectionCard title="More Resources" isTinted>
      {resources.length > 0 && (
        <View>
          {resources.map(({ label, url = '' }) => (
            <Touchable key={label} role="link" onPress={() => openDocument(url)} style={styles.row}>
              <Icon name="download" size={20} color={legacyColors.secondary} />
              <Text defaultStyle={TextStyles.Compact.Medium.S} style={styles.label}>
                {label}
              </Text>
            </Touchable>
          ))}
        </View>
      )}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S5, minHeight: 44 },
  label: { flex: 1 },
});
