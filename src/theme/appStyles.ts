/*
 * Builds one style sheet from literal sizes and the legacy palette when the module loads, so a
 * theme toggle does not change it.
 */
import { StyleSheet } from 'react-native';
import { legacyColors } from './palette';

/**
 * Used twice, spread into `baseCard` and as `AppStyles.shadow`. Android draws it from `elevation`,
 * iOS from the shadow properties.
 */
const shadow = {
  elevation: 2,
  shadowOpacity: 1,
  shadowColor: '#aaaaaa',
  shadowOffset: { width: 1, height: 1 },
};

/** Styles that older screens share. */
export const AppStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: legacyColors.background },
  heading1: { fontSize: 16, color: 'black', fontWeight: '600' },
  heading3: { fontSize: 14, color: 'black', fontWeight: '600' },
  primaryButton: {
    padding: 8,
    marginTop: 20,
    borderRadius: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: legacyColors.secondary,
  },
  buttonText: { fontSize: 16, fontWeight: 'bold', color: legacyColors.buttonText },
  baseCard: { flex: 1, padding: 15, borderRadius: 5, backgroundColor: 'white', ...shadow },
  shadow,
});
