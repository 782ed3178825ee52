import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Collapsible } from '@/components/common/Collapsible';
import { PageList } from '@/components/common/lists/PageList';
import { FigureRow } from '@/components/common/text/FigureRow';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { ActivityRow } from '../programme/activityRows';
import { FoldedRows } from '../programme/FoldedRows';
import { StepStatus } from '../programme/StepStatus';

const SHOWN_CARDS = 4;

export const ActivityCards = ({ rows }: { rows: readonly ActivityRow[] }) => (
  <FoldedRows rows={rows} limit={SHOWN_CARDS} verb="Show">
    {(shown) => (
      <PageList
        data={shown}
        keyExtractor={(_, index) => `${index}`}
        renderItem={(row) => <ActivityCard {...row} />}
        estimatedRowHeight={64}
        style={styles.cards}
      />
    )}
  </FoldedRows>
);

const ActivityCard = ({ email, type, subType, isDone, benefit }: ActivityRow) => (
  <Card style={styles.card}>
    <Collapsible title={() => <Text defaultStyle={TextStyles.Compact.Medium.S}>{email}</Text>}>
      <FigureRow label="Type" value={type} />
      <FigureRow label="Sub-type" value={subType} />
      <View style={styles.status}>
        <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
          Status
        </Text>
        <StepStatus isDone={isDone} look="pill" />
      </View>
      <FigureRow label="Benefit" value={benefit} />
    </Collapsible>
  </Card>
);

const styles = StyleSheet.create({
  cards: { gap: Space.S5 },
  card: { paddingVertical: 0 },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
