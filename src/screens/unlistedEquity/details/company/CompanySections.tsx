/*
 * Stacks the sections about one company and gives them the same record and loading flag. They stay
 * mounted during a reload, which preserves the selected tab and the open blocks.
 */
import { View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { AboutCompany } from './AboutCompany';
import { BoardOfDirectors } from './BoardOfDirectors';
import { DetailsSection } from './DetailsSection';
import { Documents } from './Documents';
import type { ConstituentProps } from './Fundamentals';

interface Props extends ConstituentProps {
  /** The page's share, or one of a basket's. */
  item?: UnlistedEquityAsset;
  loading?: boolean;
}

/**
 * A missing record becomes an empty one, so no section has to handle `undefined`. The remaining
 * props all go to the details, while the documents get only `isConstituent`.
 */
export function CompanySections({ item = {}, loading = false, ...constituent }: Props) {
  return (
    <View>
      <DetailsSection item={item} loading={loading} {...constituent} />
      <AboutCompany item={item} loading={loading} />
      <BoardOfDirectors item={item} loading={loading} />
      <Documents item={item} loading={loading} isConstituent={constituent.isConstituent} />
    </View>
  );
}
