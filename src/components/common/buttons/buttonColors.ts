import { Color, type ThemedColor } from '@/theme/tokens';

/** XS is a size of `IconButton` only. */
export const ButtonSizes = { S: 'S', M: 'M', L: 'L', XS: 'XS' } as const;
export type ButtonSize = keyof typeof ButtonSizes;

export const ButtonStyles = {
  Primary: 'primary',
  Secondary: 'secondary',
  Tertiary: 'tertiary',
} as const;
export type ButtonStyle = (typeof ButtonStyles)[keyof typeof ButtonStyles];

/** `AlwaysWhite` is for surfaces in the brand's colours. */
export const ButtonColors = { Default: 'default', AlwaysWhite: 'always-white' } as const;
export type ButtonColor = (typeof ButtonColors)[keyof typeof ButtonColors];

interface ResolvedColors {
  background?: ThemedColor;
  border?: ThemedColor;
  /** The colour of the label, the spinner and an icon button's icon. */
  content: ThemedColor;
}

const { Fill, Stroke, Text } = Color;

const DEFAULT_SCHEME = {
  background: { enabled: Fill.brand.primary, disabled: Fill.disabled },
  border: { enabled: Stroke.mid, disabled: Stroke.disabled },
  onFill: Text['on-primary'].default,
  plain: Text.default,
};

const WHITE_SCHEME = {
  background: {
    enabled: Fill.static['always-white-default'],
    disabled: Fill.static['always-white-disabled'],
  },
  border: {
    enabled: Stroke.static['always-white-mid'],
    disabled: Stroke.static['always-white-disabled'],
  },
  onFill: Text.static['always-black'],
  plain: Text.static['always-white'],
};

/** Styles and colours may come from remote content, so unknown values fall back safely. */
export function resolveButtonColors(
  style: ButtonStyle,
  color: ButtonColor,
  disabled: boolean,
): ResolvedColors {
  const scheme = color === 'default' ? DEFAULT_SCHEME : WHITE_SCHEME;
  const state = disabled ? 'disabled' : 'enabled';
  const enabled = { primary: scheme.onFill, secondary: scheme.plain, tertiary: scheme.plain };
  const greyed = color === 'always-white' ? Text.static['always-black-disabled'] : Text.disabled;
  return {
    background: style === 'primary' ? scheme.background[state] : undefined,
    border: style === 'secondary' ? scheme.border[state] : undefined,
    content: disabled ? greyed : (enabled[style] ?? Text.default),
  };
}
