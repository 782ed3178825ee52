/*
 * Passes its props on to the common card and adds a scaled padding and a medium corner radius; the
 * caller's style comes last in the array, so it wins over both.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Card as CommonCard } from '@/components/common/Card';
import { Radius, Space } from '@/theme/tokens';
import { scaledWidth } from './styles';

/** A card in the size of these sections. */
export const Card = ({ style, ...card }: ComponentProps<typeof CommonCard>) => (
  <CommonCard {...card} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  card: { padding: scaledWidth(Space.S7), borderRadius: Radius.M },
});
