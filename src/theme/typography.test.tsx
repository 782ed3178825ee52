/*
 * Renders both text components and inspects the flattened style that reaches the native element.
 * The cases cover how a weight becomes a font, which style wins when several set the same
 * property, and what a theme toggle changes. The two components are mostly rendered side by side,
 * because they share the weight mapping but differ in how they treat family and theme.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import { TextComponent } from './TextComponent';
import { ThemeProvider, useTheme } from './ThemeContext';
import { Text, TextStyles } from './typography';

/**
 * The components pass a style array; flattening it lets later entries win, as they do on screen.
 */
const styleOf = (text: string): TextStyle => StyleSheet.flatten(screen.getByText(text).props.style);

// Numbers and strings must give the same font, and a missing or "normal" weight means Regular.
test.each([
  [200, 'RedditSans-ExtraLight'],
  [undefined, 'RedditSans-Regular'],
  ['normal', 'RedditSans-Regular'],
  ['600', 'RedditSans-SemiBold'],
  [700, 'RedditSans-Bold'],
  ['bold', 'RedditSans-Bold'],
  ['900', 'RedditSans-Black'],
] as const)(
  'both text components map the weight %s to the font %s and drop fontWeight',
  (fontWeight, face) => {
    render(
      <>
        <Text style={{ fontWeight }}>new</Text>
        <TextComponent style={{ fontWeight }}>old</TextComponent>
      </>,
    );
    for (const text of ['new', 'old']) {
      expect(styleOf(text).fontFamily).toBe(face);
      expect(styleOf(text)).not.toHaveProperty('fontWeight');
      expect(screen.getByText(text).props.allowFontScaling).toBe(false);
    }
  },
);

test("a text's own style wins over its default style and over the theme's colour", () => {
  render(
    <Text defaultStyle={TextStyles.Title.S} style={[{ color: 'red' }, [{ lineHeight: 30 }]]}>
      title
    </Text>,
  );
  // Family, size and letter spacing come from `Title.S`; only the line height and colour are
  // replaced.
  expect(styleOf('title')).toMatchObject({
    fontFamily: 'RedditSans-SemiBold',
    fontSize: 24,
    lineHeight: 30,
    letterSpacing: -0.24,
    color: 'red',
  });
});

test('a custom fontFamily applies to Text, but not to TextComponent', () => {
  render(
    <>
      <Text style={{ fontFamily: 'Other' }}>new</Text>
      <TextComponent style={[{ fontFamily: 'Other' }, { color: 'red' }]}>old</TextComponent>
    </>,
  );
  expect(styleOf('new').fontFamily).toBe('Other');
  // The red colour shows that the rest of the style array still applies.
  expect(styleOf('old')).toMatchObject({ fontFamily: 'RedditSans-Regular', color: 'red' });
});

function Page() {
  const { toggleTheme } = useTheme();
  return (
    <>
      <Text onPress={toggleTheme}>new</Text>
      <TextComponent>old</TextComponent>
    </>
  );
}

test('Text follows the theme, TextComponent stays black', () => {
  render(<Page />, { wrapper: ThemeProvider });
  const colors = () => [styleOf('new').color, styleOf('old').color];

  expect(colors()).toEqual(['#0F1016', 'black']);
  // The role is found because `Text` becomes a button when it has `onPress`.
  fireEvent.press(screen.getByRole('button', { name: 'new' }));
  expect(colors()).toEqual(['#F4F4F7', 'black']);
  fireEvent.press(screen.getByRole('button', { name: 'new' }));
  expect(colors()).toEqual(['#0F1016', 'black']);
});
